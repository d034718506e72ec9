export * from "./ConnectionStatus";
export type * from "./JsonRpcCaller";
