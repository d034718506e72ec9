/*
 * Follows each new WebSocket from creation to close and writes a record for every step. All
 * records of a socket start with its correlation ID, and only the first one shows the URL, so
 * later records must be matched to it by number. A connection that fails typically gives
 * Connecting, ERROR and Closed, without Open.
 */
import { type Disposer, type Http, NEW_WEB_SOCKET, ReadyState } from "common";
import type { LogProviderService } from "../LogProviderService";
import type { LogContent } from "../LogService";
import { formatJson } from "./formatJson";

export class WebSocketReadyStateLogContent implements LogContent {
  constructor(
    private readonly _url: string,
    private readonly _connectionId: number,
    private readonly _readyState: ReadyState,
  ) {}

  get body(): string {
    // Indexing the numeric enum by its value gives the member's name, for example "#3 Open".
    const line = `#${this._connectionId} ${ReadyState[this._readyState]}`;
    return this._readyState === ReadyState.Connecting ? `${line}\n${this._url}` : line;
  }
}

export class WebSocketErrorLogContent implements LogContent {
  constructor(
    private readonly _connectionId: number,
    private readonly _error: unknown,
  ) {}

  get body(): string {
    // `JSON.stringify` sees only the event's own enumerable properties, so the logged details
    // depend on the platform's event object.
    return `#${this._connectionId} ERROR\n${formatJson(this._error)}`;
  }
}

/** Logs when each WebSocket connects, opens, fails or closes. */
export class WebSocketLogBridgeService {
  constructor(
    private readonly root: {
      readonly http: Pick<Http, "io">;
      readonly log: Pick<LogProviderService, "write">;
    },
  ) {}

  subscribe(): Disposer {
    const { http, log } = this.root;
    return http.io.listen(NEW_WEB_SOCKET, ({ correlationId, socket, uri }) => {
      const writeState = (state: ReadyState) =>
        log.write(new WebSocketReadyStateLogContent(uri, correlationId, state));
      // Sockets have no event for this state, so it's written directly, before any listener can
      // add a record.
      writeState(ReadyState.Connecting);
      socket.addEventListener("open", () => writeState(ReadyState.Open), { once: true });
      socket.addEventListener("close", () => writeState(ReadyState.Closed), { once: true });
      // With `once`, only the first error of a socket is logged, and the listener then removes
      // itself.
      socket.addEventListener(
        "error",
        (event) => log.write(new WebSocketErrorLogContent(correlationId, event)),
        { once: true },
      );
    });
  }
}
