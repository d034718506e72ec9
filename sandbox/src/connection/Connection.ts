/*
 * Handles JSON-RPC frames between one client and the sandbox's methods. A frame is parsed and
 * checked, recorded, possibly altered by a simulated fault, and otherwise passed to `runMethod`,
 * whose result or error becomes the answer. The connection registers itself in the server's shared
 * set, where it stays until `forget` removes it. It knows its socket only as a `Transport`, so the
 * same code can serve different kinds of sockets.
 */
import { CommonErrorCode, type JsonRpcErrorBody, type ServerNotifications } from "api";
import { ApiError } from "../domain/ApiError";
import { publicKey } from "../domain/signatures";
import { runMethod } from "../methods";
import type { Server } from "../Server";
import type { AccountState, SessionState } from "../state";

const MAX_FRAME_LENGTH = 16 * 1024 * 1024;

/** Sends messages to a client and closes its socket. */
export interface Transport {
  send(text: string): void;
  close(code: number, reason: string): void;
}

interface Request {
  method: string;
  params?: unknown;
  id?: number | string | null;
}

/**
 * Leaves `params` and `id` unchecked. A batch fails here, because an array has no "jsonrpc"
 * member.
 */
function isRequest(value: unknown): value is Request {
  return (
    typeof value === "object" &&
    value !== null &&
    "jsonrpc" in value &&
    value.jsonrpc === "2.0" &&
    "method" in value &&
    typeof value.method === "string"
  );
}

/**
 * Ids of other types become null, so `{"id":{}}` is answered with the id null.
 */
function idOf(value: unknown): number | string | null {
  const id = typeof value === "object" && value !== null && "id" in value ? value.id : null;
  return typeof id === "number" || typeof id === "string" ? id : null;
}

/**
 * Parses before it checks the length, so the error for a frame that is too long can still carry
 * the request's id.
 */
function readRequest(frame: string): Request | { id: Request["id"]; error: ApiError } {
  let message: unknown;
  try {
    message = JSON.parse(frame);
  } catch {
    return { id: null, error: new ApiError("ParseError", "The frame isn't valid JSON") };
  }
  if (isRequest(message) && frame.length <= MAX_FRAME_LENGTH) {
    const { method, params, id } = message;
    // Keeps a missing id apart from null: a request with the id null gets an answer, one without
    // an id gets none.
    return { method, params, id: id === undefined ? undefined : idOf(message) };
  }
  const reason = isRequest(message) ? "The frame is longer than 16 MiB" : "The frame isn't a single request";
  return { id: idOf(message), error: new ApiError("InvalidRequest", reason) };
}

type Answer = { result: unknown } | { error: JsonRpcErrorBody };

function answerFrame(id: Request["id"], answer: Answer): string {
  return JSON.stringify({ jsonrpc: "2.0", ...answer, id });
}

export function notification<N extends keyof ServerNotifications>(
  method: N,
  params: ServerNotifications[N],
): string {
  return JSON.stringify({ jsonrpc: "2.0", method, params });
}

/** The server's end of one socket. Reads the app's requests, answers them, and sends events. */
export class Connection {
  /** The account whose events this socket receives, and its session. `undefined` while the socket isn't signed in. */
  login?: { account: AccountState; session: SessionState };

  /**
   * Sends "init" at once, so the transport must accept messages before this constructor runs.
   */
  constructor(
    private readonly server: Server,
    private readonly wire: Transport,
    readonly ip: string,
    /** The base URL of the REST paths as this client sees it, ending with "/". */
    readonly baseUrl: string,
  ) {
    server.connections.add(this);
    this.send(notification("init", { server_public_key: publicKey(server) }));
  }

  send(frame: string): void {
    this.wire.send(frame);
  }

  receive(frame: string): void {
    const request = readRequest(frame);
    if ("error" in request) {
      this.send(answerFrame(request.id, { error: this.errorBody(request.error) }));
      return;
    }

    const { method, params, id } = request;
    // Comes before the fault is applied, so dropped and failed calls are recorded too.
    this.server.records.addCall("method", method, params, this.login?.account.profile.id);
    const fault = this.server.faults.take(method);
    // The method doesn't run and the client hears nothing, as if the request had been lost.
    if (fault.isDropped) {
      return;
    }
    let answer: Answer;
    try {
      // Thrown inside the `try`, so a simulated error takes the same path to the client as a real
      // one.
      if (fault.error) {
        const { code = CommonErrorCode.InvalidParams, message, data } = fault.error;
        throw new ApiError(Number(code), message, data);
      }
      // Tests for the wrapper and not for its value, so a simulated answer can also be null or
      // false.
      answer = { result: fault.answer ? fault.answer.value : runMethod(this.server, this, method, params) };
    } catch (error) {
      answer = { error: this.errorBody(error) };
    }
    // A message without an id doesn't expect an answer.
    if (id !== undefined) {
      // Turned into text before `release`, so later changes to the state can't alter an answer
      // that is sent later.
      const text = answerFrame(id, answer);
      fault.release(() => this.send(text));
    }
    // Also runs after an error, because a method may have changed the state before it threw.
    this.server.save();
  }

  /**
   * Forgets the connection itself instead of relying on the transport to report the close. A
   * second `forget` does no harm.
   */
  close(code = 1000, reason = ""): void {
    this.wire.close(code, reason);
    this.forget();
  }

  /** Call this when the socket closes. */
  forget(): void {
    this.login = undefined;
    this.server.connections.delete(this);
  }

  /**
   * An `ApiError` is meant for the client and passes through. Anything else is logged in detail,
   * and the client just learns that an internal error occurred.
   */
  private errorBody(error: unknown): JsonRpcErrorBody {
    if (error instanceof ApiError) {
      const { code, message, data } = error;
      return { code, message, ...(data && { data }) };
    }
    this.server.log(`Fault: ${error instanceof Error ? error.stack : error}`);
    return { code: CommonErrorCode.InternalError, message: "Internal error" };
  }
}
