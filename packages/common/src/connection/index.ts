export { ConnectionStateService } from "./ConnectionStateService";
export { ConnectionStatus, ReadyState } from "./ConnectionStatus";
export {
  type Http,
  type HttpEvents,
  HttpFactory,
  NEW_WEB_SOCKET,
  REQUEST,
  RESPONSE,
  RESPONSE_BODY,
} from "./Http";
export {
  ATTEMPT_RESULT_DONE,
  ATTEMPT_RESULT_TRY_AGAIN,
  type AttemptResult,
  IntervalRetryStrategyImpl,
  RETRY_STRATEGY_CANCELED,
  RETRY_STRATEGY_GAVE_UP,
  RETRY_STRATEGY_IDLE,
  RETRY_STRATEGY_PENDING,
  RETRY_STRATEGY_SUCCEEDED,
  type RetryResult,
  type RetryStatus,
} from "./IntervalRetryStrategy";
export type * from "./JsonRpcCaller";
export { RestClient, type RestClientRoot } from "./RestClient";
export {
  TUNNEL_INCOMING_ERROR,
  TUNNEL_INCOMING_MESSAGE,
  TUNNEL_OUTGOING_ERROR,
  TUNNEL_OUTGOING_MESSAGE,
  type TunnelEvents,
} from "./tunnelEvents";
export { type ConnectionStatusEvents, WebSocketConnectionTunnelImpl } from "./WebSocketConnectionTunnel";
