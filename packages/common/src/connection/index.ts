export * from "./ConnectionStateService";
export * from "./ConnectionStatus";
export * from "./Http";
export * from "./IntervalRetryStrategy";
export type * from "./JsonRpcCaller";
export * from "./RestClient";
export * from "./tunnelEvents";
export * from "./WebSocketConnectionTunnel";
