/*
 * Imitates a WebSocket between a client and a `Connection` in the same process. Microtasks stand
 * in for the network: opening, both directions of messages and the close event are each queued,
 * which keeps them in order. The `state` field moves from connecting towards closed and never
 * back, and the queued steps check it or the connection, because the socket may have closed in the
 * meantime.
 */
import type { SandboxSocket, SandboxSocketEvents } from "../Sandbox";
import type { Server } from "../Server";
import { Connection } from "./Connection";

const CONNECTING = 0;
const OPEN = 1;
const CLOSING = 2;
const CLOSED = 3;

type Events = SandboxSocketEvents;
type Listeners = { [K in keyof Events]: Set<(event: Events[K]) => void> };

/**
 * A socket that doesn't use the network. Like a real socket, it never calls a listener while `send` or `close` is still
 * running.
 */
export class InProcessSocket implements SandboxSocket {
  onopen: SandboxSocket["onopen"] = null;
  onmessage: SandboxSocket["onmessage"] = null;
  onerror: SandboxSocket["onerror"] = null;
  onclose: SandboxSocket["onclose"] = null;

  private state: SandboxSocket["readyState"] = CONNECTING;
  private connection?: Connection;
  private readonly listeners: Listeners = {
    open: new Set(),
    message: new Set(),
    error: new Set(),
    close: new Set(),
  };

  constructor(
    server: Server,
    readonly url: string,
  ) {
    // Gives the creator time to attach its listeners before the socket opens.
    queueMicrotask(() => {
      if (this.state !== CONNECTING) {
        return;
      }
      this.state = OPEN;
      this.emit("open", this.onopen, { type: "open" });
      // A listener for "open" may have closed the socket. A connection created now would stay
      // registered with the server.
      if (this.readyState !== OPEN) {
        return;
      }
      // Created after the "open" event, because its constructor immediately sends a message.
      this.connection = new Connection(
        server,
        { send: (text) => this.deliver(text), close: (code, reason) => this.finish(code, reason) },
        "127.0.0.1",
        "http://127.0.0.1/",
      );
    });
  }

  get readyState(): SandboxSocket["readyState"] {
    return this.state;
  }

  send(data: string): void {
    if (this.state === CONNECTING) {
      throw new Error("The socket is not open yet");
    }
    // Looks up the connection when the microtask runs, so data is dropped if the socket has closed
    // by then.
    queueMicrotask(() => this.connection?.receive(data));
  }

  close(code = 1000, reason = ""): void {
    // `finish` clears the field, so the connection is remembered first. Without `forget`, the
    // server would keep sending events to it.
    const { connection } = this;
    this.finish(code, reason);
    connection?.forget();
  }

  addEventListener<K extends keyof Events>(type: K, listener: (event: Events[K]) => void): void {
    this.listeners[type].add(listener);
  }

  removeEventListener<K extends keyof Events>(type: K, listener: (event: Events[K]) => void): void {
    this.listeners[type].delete(listener);
  }

  private deliver(data: string): void {
    // Messages still queued when the socket starts to close are discarded.
    queueMicrotask(() => {
      if (this.state === OPEN) {
        this.emit("message", this.onmessage, { type: "message", data });
      }
    });
  }

  /**
   * Both the client and the server end up here. The check lets the first call win, so there is one
   * close event, with the first code and reason.
   */
  private finish(code: number, reason: string): void {
    if (this.state >= CLOSING) {
      return;
    }
    this.state = CLOSING;
    this.connection = undefined;
    queueMicrotask(() => {
      this.state = CLOSED;
      this.emit("close", this.onclose, { type: "close", code, reason, wasClean: true });
    });
  }

  private emit<K extends keyof Events>(
    type: K,
    handler: ((event: Events[K]) => void) | null,
    event: Events[K],
  ): void {
    // The `on…` handler runs first, then the added listeners in the order in which they were
    // added. A listener that was added twice runs once.
    handler?.(event);
    for (const listener of this.listeners[type]) {
      listener(event);
    }
  }
}
