/*
 * Makes strategies whose attempts reconnect the socket and then wait for the connection status to
 * show whether it opened or closed.
 */
import {
  ATTEMPT_RESULT_DONE,
  ATTEMPT_RESULT_TRY_AGAIN,
  type AttemptResult,
  ConnectionStatus,
  IntervalRetryStrategyImpl,
  NETWORK_ERROR,
  type WebSocketConnectionTunnelImpl,
  waitForEvent,
} from "common";

const ATTEMPT_TIMEOUT = 10_000;
const PAUSE = 1000;
const MIN_ATTEMPTS = 3;

/** Creates the retry strategy for connecting to the server. */
export class IntervalRetryStrategyFactory {
  constructor(
    private readonly root: {
      readonly connection: Pick<WebSocketConnectionTunnelImpl, "reconnect" | "status">;
    },
  ) {}

  create(): IntervalRetryStrategyImpl {
    return new IntervalRetryStrategyImpl(
      this.root,
      { attempt: () => this._attempt() },
      ATTEMPT_TIMEOUT,
      PAUSE,
      MIN_ATTEMPTS,
    );
  }

  private async _attempt(): Promise<AttemptResult> {
    const { connection } = this.root;
    const reconnected = await connection.reconnect();
    // Only a network error ends the attempt here. After any other failure, the connection status
    // still decides.
    if (!reconnected.success && reconnected.left.kind === NETWORK_ERROR) {
      return ATTEMPT_RESULT_TRY_AGAIN;
    }
    const opening = waitForEvent(connection.status, ConnectionStatus.Open);
    const closing = waitForEvent(connection.status, ConnectionStatus.Closed);
    // The first status to arrive wins. If waiting for `Closed` itself fails, the attempt counts as
    // done, so that it isn't repeated.
    const result = await Promise.race<AttemptResult>([
      opening.result.then(() => ATTEMPT_RESULT_DONE),
      closing.result.then((closed) => (closed.success ? ATTEMPT_RESULT_TRY_AGAIN : ATTEMPT_RESULT_DONE)),
    ]);
    // The losing wait would otherwise go on after the attempt has ended.
    opening.cancel();
    closing.cancel();
    return result;
  }
}
