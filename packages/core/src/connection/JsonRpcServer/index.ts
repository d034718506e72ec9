export * from "./JsonRpcServerService";
