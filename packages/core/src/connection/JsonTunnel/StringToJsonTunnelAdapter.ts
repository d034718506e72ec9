/*
 * Converts between the text of a tunnel and typed JSON-RPC messages. Outgoing messages are
 * stringified and passed to the text tunnel, and the outcome is both returned to the caller and
 * published on `io`. Incoming text is parsed and published on the same `io`, but only after
 * `subscribe` has been called. Text that holds no single request or response becomes an incoming
 * error instead of reaching the message listeners.
 */
import {
  CANCELLATION_ERROR,
  type Disposer,
  type Either,
  type ErrorObject,
  type ErrorRepositoryImpl,
  error,
  type JsonImpl,
  RouterImpl,
  TUNNEL_INCOMING_ERROR,
  TUNNEL_INCOMING_MESSAGE,
  TUNNEL_OUTGOING_ERROR,
  TUNNEL_OUTGOING_MESSAGE,
  type TunnelEvents,
  UNKNOWN_ERROR,
} from "common";
import { isRequest, isResponse, type JsonRpcMessage } from "../jsonRpcMessages";

interface SendOptions {
  signal?: AbortSignal;
}

interface TextTunnel {
  readonly io: RouterImpl<TunnelEvents<string>>;
  getId(): string | undefined;
  send(text: string, options?: SendOptions): Promise<Either>;
}

/** Sends and receives JSON-RPC messages through a tunnel that only transmits text. */
export class StringToJsonTunnelAdapter {
  readonly io = new RouterImpl<TunnelEvents<JsonRpcMessage>>();

  constructor(
    private readonly root: {
      readonly errorRepository: ErrorRepositoryImpl;
      readonly json: JsonImpl;
      readonly log: { write(content: { body: string }): void };
    },
    private readonly _tunnel: TextTunnel,
  ) {}

  /**
   * Outgoing events of the text tunnel aren't passed on, because `send` publishes its own with the
   * message instead of the text. Forwarding them too would report each message twice.
   */
  subscribe(): Disposer {
    return this._tunnel.io.domain.listen((event) => {
      if (event.theme === TUNNEL_INCOMING_MESSAGE) {
        this._receive(...event.args);
      } else if (event.theme === TUNNEL_INCOMING_ERROR) {
        this.io.send(TUNNEL_INCOMING_ERROR, ...event.args);
      }
    });
  }

  /** Identifies the current connection. */
  getId(): string | undefined {
    return this._tunnel.getId();
  }

  async send(message: JsonRpcMessage, options?: SendOptions): Promise<Either> {
    // A call that was cancelled beforehand must not reach the server. Later cancellation is left
    // to the tunnel, which gets the same signal.
    if (options?.signal?.aborted) {
      return this._fail(this.root.errorRepository.create({ kind: CANCELLATION_ERROR }));
    }
    const text = this.root.json.stringify(message);
    if (!text.success) {
      return this._fail(text.left);
    }
    const sent = await this._tunnel.send(text.right, options);
    if (!sent.success) {
      return this._fail(sent.left);
    }
    // Published only after the tunnel has accepted the text, so listeners don't take a failed
    // message for a sent one.
    this.io.send(TUNNEL_OUTGOING_MESSAGE, message);
    return sent;
  }

  /**
   * Keeps the published error and the returned one the same for each way in which `send` can fail.
   */
  private _fail(reason: ErrorObject): Either {
    this.io.send(TUNNEL_OUTGOING_ERROR, reason);
    return error(reason);
  }

  private _receive(text: string): void {
    const value = this.root.json.parse(text);
    // Valid JSON isn't enough: `7` or `{}` parses but is neither a request nor a response.
    if (value.success && (isRequest(value.right) || isResponse(value.right))) {
      this.io.send(TUNNEL_INCOMING_MESSAGE, value.right);
    } else {
      this._drop(text, value.success && Array.isArray(value.right));
    }
  }

  /** Doesn't log the parser's error message, because it may quote secrets from the received text. */
  private _drop(text: string, isBatch: boolean): void {
    const description = isBatch
      ? "Batch requests are not implemented"
      : "The frame contains no JSON-RPC message";
    this.root.log.write({ body: `<-- dropped ${text.length} characters: ${description}` });
    this.io.send(
      TUNNEL_INCOMING_ERROR,
      this.root.errorRepository.create({ kind: UNKNOWN_ERROR, description }),
    );
  }
}
