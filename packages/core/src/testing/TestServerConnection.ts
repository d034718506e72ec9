import {
  ConnectionStatus,
  type Either,
  error,
  type Http,
  type HttpEvents,
  increment,
  NETWORK_ERROR,
  NEW_WEB_SOCKET,
  REQUEST,
  RESPONSE,
  RESPONSE_BODY,
  RouterImpl,
  success,
} from "common";
import type { Sandbox, SandboxSocket } from "sandbox";
import type { StatementFiles } from "../platform";
import type { MessageRewriter } from "./MessageRewriter";

/** The phone's connection to the server, which tests can interrupt. */
export class TestServerConnection implements Http {
  readonly io = new RouterImpl<HttpEvents>();
  /** The URLs of all WebSockets so far. */
  readonly openedSockets: string[] = [];
  /** The contents of the downloaded statements, by file name. */
  readonly files = new Map<string, string>();
  /** The names of the shared statements. */
  readonly sharedFiles: string[] = [];
  readonly openedFiles: string[] = [];
  /** Rewrites the messages of the sockets that open from now on, and the answers to HTTP requests. */
  rewriter?: MessageRewriter;
  /** How long it takes until a new socket opens or fails, in milliseconds. */
  openingTime = 0;

  readonly statementFiles: StatementFiles = {
    download: async (address, fileName) => {
      const response = this._isConnected ? await this._sandbox.fetch(address) : Response.error();
      if (!response.ok) {
        throw new Error(`${address} answered with status ${response.status}`);
      }
      this.files.set(fileName, await response.text());
      return fileName;
    },
    share: async (address, fileName, isStillWanted) => {
      const file = await this.statementFiles.download(address, fileName);
      if (await isStillWanted()) {
        this.sharedFiles.push(file);
      }
    },
    open: async (file) => void this.openedFiles.push(file),
  };

  private readonly _createId = increment();
  private _isConnected = true;
  private _sockets: TestSocket[] = [];

  constructor(private readonly _sandbox: Sandbox) {}

  /** Closes the open sockets with an error. New sockets and requests fail until `connect` is called. */
  disconnect(): void {
    this._isConnected = false;
    this.cut();
  }

  connect(): void {
    this._isConnected = true;
  }

  /** Closes the open sockets with an error. New sockets work immediately. */
  cut(): void {
    for (const socket of this._takeSockets()) {
      socket.fail();
    }
  }

  /**
   * Simulates a change of the phone's IP address. The open sockets stay open, but no longer transfer anything. New
   * sockets work.
   */
  stall(): void {
    for (const socket of this._takeSockets()) {
      socket.stall();
    }
  }

  /** Sends any text to the app as a message from the server. */
  deliver(text: string): void {
    for (const socket of this._sockets) {
      socket.dispatchEvent(new MessageEvent("message", { data: text }));
    }
  }

  async request(input: string, init?: RequestInit): Promise<Either<{ response: Response; body: string }>> {
    const correlationId = this._createId();
    this.io.send(REQUEST, { correlationId, input, init });
    if (!this._isConnected) {
      return error({ kind: NETWORK_ERROR, description: "Network request failed" });
    }
    try {
      const response = await this._sandbox.fetch(input, init);
      this.io.send(RESPONSE, { correlationId, response });
      const text = await response.text();
      const body = this.rewriter?.toApp(text) ?? text;
      this.io.send(RESPONSE_BODY, { correlationId, responseBody: body });
      return success({ response, body });
    } catch (thrown) {
      return error({ kind: NETWORK_ERROR, raw: thrown });
    }
  }

  createWebSocket(uri: string): Either<WebSocket> {
    const testSocket = new TestSocket(
      this._isConnected ? () => this._sandbox.connect(uri) : undefined,
      this.openingTime,
      this.rewriter,
    );
    this._sockets.push(testSocket);
    this.openedSockets.push(uri);
    const socket = testSocket as EventTarget as WebSocket;
    this.io.send(NEW_WEB_SOCKET, { correlationId: this._createId(), socket, uri });
    return success(socket);
  }

  private _takeSockets(): TestSocket[] {
    const sockets = this._sockets;
    this._sockets = [];
    return sockets;
  }
}

/**
 * The app's end of a connection to the server. Like a real socket, it doesn't open or fail until the current task has
 * ended.
 */
class TestSocket extends EventTarget implements Pick<WebSocket, "readyState" | "send" | "close"> {
  readyState: WebSocket["readyState"] = ConnectionStatus.Connecting;
  private _line?: SandboxSocket;
  private readonly _opening: ReturnType<typeof setTimeout>;

  constructor(
    connect: (() => SandboxSocket) | undefined,
    openingTime: number,
    private readonly _rewriter?: MessageRewriter,
  ) {
    super();
    this._opening = setTimeout(() => {
      if (connect) {
        this._follow(connect());
      } else {
        this.fail();
      }
    }, openingTime);
  }

  send(data: string): void {
    this._line?.send(this._rewriter?.toSandbox(data) ?? data);
  }

  close(): void {
    const line = this._line;
    this.stall();
    line?.close();
    if (this.readyState !== ConnectionStatus.Closed) {
      this.readyState = ConnectionStatus.Closed;
      this.dispatchEvent(new Event("close"));
    }
  }

  fail(): void {
    this.dispatchEvent(Object.assign(new Event("error"), { message: "Connection reset" }));
    this.close();
  }

  stall(): void {
    clearTimeout(this._opening);
    if (this._line) {
      this._line.onopen = null;
      this._line.onmessage = null;
      this._line.onclose = null;
      this._line = undefined;
    }
  }

  private _follow(line: SandboxSocket): void {
    this._line = line;
    line.onopen = () => {
      this.readyState = ConnectionStatus.Open;
      this.dispatchEvent(new Event("open"));
    };
    line.onmessage = ({ data }) =>
      this.dispatchEvent(new MessageEvent("message", { data: this._rewriter?.toApp(data) ?? data }));
    line.onclose = () => this.close();
  }
}
