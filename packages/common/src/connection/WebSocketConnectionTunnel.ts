import {
  CANCELLATION_ERROR,
  type Either,
  type ErrorObject,
  type ErrorRepositoryImpl,
  error,
  getErrorMessage,
  increment,
  NETWORK_ERROR,
  RouterImpl,
  StaleAnswerFilter,
  success,
} from "../basics";
import { ConnectionStatus } from "./ConnectionStatus";
import {
  TUNNEL_INCOMING_ERROR,
  TUNNEL_INCOMING_MESSAGE,
  TUNNEL_OUTGOING_ERROR,
  TUNNEL_OUTGOING_MESSAGE,
  type TunnelEvents,
} from "./tunnelEvents";

export type ConnectionStatusEvents = { [S in ConnectionStatus]: [] };

interface Connection {
  readonly id: string;
  readonly socket: WebSocket;
  drop(): void;
}

/** Sends and receives text over one socket at a time. */
export class WebSocketConnectionTunnelImpl {
  readonly status = new RouterImpl<ConnectionStatusEvents>();
  readonly io = new RouterImpl<TunnelEvents<string>>();
  private readonly _nextId = increment();
  private _connection?: Connection;
  private _latestId?: string;
  private _latestStatus = ConnectionStatus.Closed;
  private readonly _sockets = new StaleAnswerFilter();
  private _failureTimer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly root: { readonly errorRepository: ErrorRepositoryImpl },
    private readonly _factory: { create(): Promise<Either<WebSocket>> },
  ) {}

  /** The id of the latest socket, even after it has closed. */
  getId(): string | undefined {
    return this._latestId;
  }

  /** Resolves once the socket has been created, and before `status` reports that the socket has opened or closed. */
  async reconnect(): Promise<Either> {
    this._sockets.ignorePending();
    const accept = this._sockets.start();
    clearTimeout(this._failureTimer);
    this._drop();
    if (this._latestStatus === ConnectionStatus.Connecting) {
      // The previous socket was dropped before it opened or failed, so report an error for it. On a phone with bad
      // reception, a socket can take minutes to fail.
      this.io.send(TUNNEL_INCOMING_ERROR, this._createNetworkError("The previous connection never opened"));
    }
    const socket = await this._factory.create();
    if (!accept()) {
      if (socket.success) {
        closeSilently(socket.right);
      }
      return error(this._createNetworkError("A newer connection has replaced this one"));
    }
    if (!socket.success) {
      this._reportFailure(socket.left);
      return socket;
    }
    this._connection = this._connect(socket.right);
    this._latestId = this._connection.id;
    this._sendStatus(ConnectionStatus.Connecting);
    return success();
  }

  async disconnect(): Promise<void> {
    this._sockets.ignorePending();
    this._drop();
    if (this._latestStatus !== ConnectionStatus.Closed) {
      clearTimeout(this._failureTimer);
      this._sendStatus(ConnectionStatus.Closed);
    }
  }

  async send(text: string, options?: { signal?: AbortSignal }): Promise<Either> {
    const failure = options?.signal?.aborted
      ? this.root.errorRepository.create({ kind: CANCELLATION_ERROR })
      : this._trySend(text);
    if (failure) {
      this.io.send(TUNNEL_OUTGOING_ERROR, failure);
      return error(failure);
    }
    this.io.send(TUNNEL_OUTGOING_MESSAGE, text);
    return success();
  }

  private _trySend(text: string): ErrorObject | undefined {
    const socket = this._connection?.socket;
    if (socket?.readyState !== ConnectionStatus.Open) {
      return this._createNetworkError("The connection is not open");
    }
    try {
      socket.send(text);
      return undefined;
    } catch (thrown) {
      return this._createNetworkError(getErrorMessage(thrown), thrown);
    }
  }

  private _sendStatus(status: ConnectionStatus): void {
    this._latestStatus = status;
    this.status.send(status);
  }

  private _drop(): void {
    const connection = this._connection;
    this._connection = undefined;
    connection?.drop();
  }

  private _connect(socket: WebSocket): Connection {
    // Hold events back until the caller of `reconnect` has had a chance to add listeners.
    let heldBack: (() => void)[] | undefined = [];
    const pass = (deliver: () => void) => {
      if (heldBack) {
        heldBack.push(deliver);
      } else if (this._connection === connection) {
        deliver();
      }
    };
    const timer = setTimeout(() => {
      for (const deliver of heldBack ?? []) {
        if (this._connection === connection) {
          deliver();
        }
      }
      heldBack = undefined;
    }, 0);

    const onOpen = () => pass(() => this._sendStatus(ConnectionStatus.Open));
    const onMessage = ({ data }: MessageEvent) => {
      if (typeof data === "string") {
        pass(() => this.io.send(TUNNEL_INCOMING_MESSAGE, data));
      }
    };
    let failure: Event | undefined;
    const onError = (event: Event) => {
      failure = event;
    };
    const onClose = ({ reason }: Partial<CloseEvent>) =>
      pass(() => {
        if (failure) {
          // On phones, the error event has no message, so use the reason from the close event.
          const description = getErrorMessage(failure) ?? getErrorMessage(reason);
          this.io.send(TUNNEL_INCOMING_ERROR, this._createNetworkError(description, failure));
        }
        this._drop();
        this._sendStatus(ConnectionStatus.Closed);
      });
    socket.addEventListener("open", onOpen);
    socket.addEventListener("message", onMessage);
    socket.addEventListener("error", onError);
    socket.addEventListener("close", onClose);

    const connection: Connection = {
      id: String(this._nextId()),
      socket,
      drop: () => {
        clearTimeout(timer);
        socket.removeEventListener("open", onOpen);
        socket.removeEventListener("message", onMessage);
        socket.removeEventListener("error", onError);
        socket.removeEventListener("close", onClose);
        closeSilently(socket);
      },
    };
    return connection;
  }

  /**
   * Reports the error and a closed status if no socket could be created. A retry attempt may be waiting for a status,
   * and there is no socket that could report one.
   */
  private _reportFailure(failure: ErrorObject): void {
    this._failureTimer = setTimeout(() => {
      this.io.send(TUNNEL_INCOMING_ERROR, failure);
      this._sendStatus(ConnectionStatus.Closed);
    }, 0);
  }

  private _createNetworkError(description: string | undefined, raw?: unknown): ErrorObject {
    return this.root.errorRepository.create({ kind: NETWORK_ERROR, raw, description });
  }
}

function closeSilently(socket: WebSocket): void {
  // Ignore errors. Otherwise, a socket of the package `ws` would crash Node if it's closed before it has opened.
  socket.addEventListener("error", () => {});
  // Android ignores `close` until the socket is open, so close it again then.
  socket.addEventListener("open", () => socket.close());
  socket.close();
}
