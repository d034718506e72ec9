export { type JsonRpcHandler, type JsonRpcResponder, JsonRpcServerService } from "./JsonRpcServerService";
