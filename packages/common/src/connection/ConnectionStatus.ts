/**
 * The order matches the numbers of `WebSocket.readyState`, which is compared with `Open`.
 */
export enum ConnectionStatus {
  Connecting,
  Open,
  Closing,
  Closed,
}

export { ConnectionStatus as ReadyState };
