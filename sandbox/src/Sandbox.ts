import type { Clock } from "./clock";
import type { SandboxControl } from "./control";
import type { NumericSettings } from "./state";

export interface SandboxOptions {
  /** Everything timed runs on it. The computer's clock unless given. */
  clock?: Clock;
  /** JSON file that keeps accounts and sessions over a restart. Nothing is kept without it. */
  stateFile?: string;
  /** Folder of a built app, to be served from the sandbox's own address. */
  appFolder?: string;
  /** Lets the rates move a little all the time. */
  liveRates?: boolean;
  /** Life times, delays and thresholds that differ from the usual ones. */
  numbers?: Partial<NumericSettings>;
  /** Receives one line for each request and for each fault inside the sandbox. */
  log?: (line: string) => void;
}

export interface Sandbox {
  /** Serves the REST paths and the WebSocket on one port; a free one unless given. Rejects if the port is taken. */
  listen(address?: { port?: number; host?: string }): Promise<SandboxListener>;
  /** Opens a socket in this process, without any port. */
  connect(address?: string): SandboxSocket;
  /** Calls a REST path in this process. The host of the address does not matter. */
  fetch(input: string | URL | Request, init?: RequestInit): Promise<Response>;
  /** What the operator, the blockchain or a bad day would do. */
  control: SandboxControl;
  /** Closes all sockets and listeners, stops the timers and writes the state file. */
  close(): Promise<void>;
}

export interface SandboxListener {
  /** REST address, with "/" at its end. */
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
