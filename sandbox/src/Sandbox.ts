import type { Clock } from "./clock";
import type { SandboxControl } from "./control";
import type { NumericSettings } from "./state";

export interface SandboxOptions {
  /** The clock for everything that depends on time. Defaults to the computer's clock. */
  clock?: Clock;
  /** A JSON file that keeps accounts and sessions across restarts. Nothing is kept without it. */
  stateFile?: string;
  /** The folder of a built app, which the sandbox serves from its own address. */
  appFolder?: string;
  /** Makes the exchange rates change slightly all the time. */
  liveRates?: boolean;
  /** Lifetimes, delays and thresholds that differ from the defaults. */
  numbers?: Partial<NumericSettings>;
  /** Called for each API request, and for each unexpected error. */
  log?: (line: string) => void;
}

export interface Sandbox {
  /**
   * Serves the REST paths and the WebSocket on the same port. Picks a free port if none is given, and rejects if the
   * given port is taken.
   */
  listen(address?: { port?: number; host?: string }): Promise<SandboxListener>;
  /** Opens a socket in this process, without using a port. */
  connect(address?: string): SandboxSocket;
  /** Calls a REST path in this process. The URL can have any host, but use "localhost" for paths below "/dev". */
  fetch(input: string | URL | Request, init?: RequestInit): Promise<Response>;
  /** Simulates operators, the blockchain and all kinds of failures. */
  control: SandboxControl;
  /** Closes all sockets and listeners, cancels scheduled tasks and writes the state file. */
  close(): Promise<void>;
}

export interface SandboxListener {
  /** The base URL of the REST paths, ending with "/". */
  url: string;
  wsUrl: string;
  close(): Promise<void>;
}

export interface SandboxSocketEvents {
  open: { type: "open" };
  message: { type: "message"; data: string };
  error: { type: "error"; message: string };
  close: { type: "close"; code: number; reason: string; wasClean: boolean };
}
type Listener<K extends keyof SandboxSocketEvents> = (event: SandboxSocketEvents[K]) => void;

/** The members of a WebSocket that a client needs. */
export interface SandboxSocket {
  readonly url: string;
  readonly readyState: 0 | 1 | 2 | 3;
  onopen: Listener<"open"> | null;
  onmessage: Listener<"message"> | null;
  onerror: Listener<"error"> | null;
  onclose: Listener<"close"> | null;
  send(data: string): void;
  close(code?: number, reason?: string): void;
  addEventListener<K extends keyof SandboxSocketEvents>(type: K, listener: Listener<K>): void;
  removeEventListener<K extends keyof SandboxSocketEvents>(type: K, listener: Listener<K>): void;
}
