export {
  ATTEMPT_RESULT_DONE,
  ATTEMPT_RESULT_TRY_AGAIN,
  ConnectionStateService,
  ConnectionStatus,
  increment,
  RETRY_STRATEGY_CANCELED,
  RETRY_STRATEGY_GAVE_UP,
  RETRY_STRATEGY_IDLE,
  RETRY_STRATEGY_PENDING,
  RETRY_STRATEGY_SUCCEEDED,
  ReadyState,
  TUNNEL_INCOMING_ERROR,
  TUNNEL_INCOMING_MESSAGE,
  TUNNEL_OUTGOING_ERROR,
  TUNNEL_OUTGOING_MESSAGE,
  WebSocketConnectionTunnelImpl,
} from "common";
export * from "./ConnectionCheck";
export * from "./ConnectionSpawner";
export * from "./CriticalErrorState";
export * from "./JsonRpcClient";
export * from "./JsonRpcServer";
export * from "./JsonTunnel";
export {
  isError,
  isRequest,
  isResponse,
  isSuccess,
  type JsonRpcError,
  type JsonRpcId,
  type JsonRpcMessage,
  type JsonRpcRequest,
  type JsonRpcResponse,
  type JsonRpcSuccess,
} from "./jsonRpcMessages";
export * from "./RetryStrategyFactory";
export * from "./UserStatusErrorDetector";
export * from "./WebSocketFactory";
