export * from "./DuplexTunnelLogBridgeService";
export * from "./FetchLogBridgeService";
export * from "./LocationSourceLogBridgeService";
export * from "./MessagingLogBridgeService";
export * from "./WebSocketLogBridgeService";
