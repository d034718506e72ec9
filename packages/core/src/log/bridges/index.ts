export { DuplexTunnelLogBridgeService, JsonRpcLogContent } from "./DuplexTunnelLogBridgeService";
export {
  FetchLogBridgeService,
  FetchRequestLogContent,
  FetchResponseBodyLogContent,
  FetchResponseLogContent,
} from "./FetchLogBridgeService";
export { LocationSourceLogBridgeService, UrlLogContent } from "./LocationSourceLogBridgeService";
export { MessageContextLogContent, MessagingLogBridgeService } from "./MessagingLogBridgeService";
export {
  WebSocketErrorLogContent,
  WebSocketLogBridgeService,
  WebSocketReadyStateLogContent,
} from "./WebSocketLogBridgeService";
