import { CommonErrorCode, type JsonRpcErrorBody, type ServerNotifications } from "api";
import { ApiError } from "../domain/ApiError";
import { publicKey } from "../domain/signatures";
import { runMethod } from "../methods";
import type { Server } from "../Server";
import type { AccountState, SessionState } from "../state";

const MAX_FRAME_LENGTH = 16 * 1024 * 1024;

/** The way back to a client. */
export interface Wire {
  send(text: string): void;
  close(code: number, reason: string): void;
}

interface Request {
  method: string;
  params?: unknown;
  id?: number | string | null;
}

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

function idOf(value: unknown): number | string | null {
  const id = typeof value === "object" && value !== null && "id" in value ? value.id : null;
  return typeof id === "number" || typeof id === "string" ? id : null;
}

export function notification<N extends keyof ServerNotifications>(
  method: N,
  params: ServerNotifications[N],
): string {
  return JSON.stringify({ jsonrpc: "2.0", method, params });
}

/** One socket of an app: reads its requests, answers them and passes events on. */
export class Connection {
  /** Whose events this socket gets. */
  login?: { account: AccountState; session: SessionState };

  constructor(
    private readonly server: Server,
    private readonly wire: Wire,
    readonly ip: string,
    /** REST address as this client sees it, with "/" at its end. */
    readonly baseUrl: string,
  ) {
    server.connections.add(this);
    this.send(notification("init", { server_public_key: publicKey(server) }));
  }

  send(frame: string): void {
    this.wire.send(frame);
  }

  receive(frame: string): void {
    let message: unknown;
    try {
      message = JSON.parse(frame);
    } catch {
      this.refuse(null, new ApiError("ParseError", "The frame is no JSON"));
      return;
    }
    if (frame.length > MAX_FRAME_LENGTH) {
      this.refuse(idOf(message), new ApiError("InvalidRequest", "The frame is longer than 16 MiB"));
      return;
    }
    if (!isRequest(message)) {
      this.refuse(idOf(message), new ApiError("InvalidRequest", "The frame is no single request"));
      return;
    }

    const { method, params } = message;
    const id = message.id === undefined ? undefined : idOf(message);
    this.server.records.addCall("method", method, params, this.login?.account.profile.id);
    const fault = this.server.faults.take(method);
    if (fault.isDropped) {
      return;
    }
    try {
      if (fault.error) {
        const { code, message, data } = fault.error;
        throw new ApiError(Number(code), message, data);
      }
      const result = runMethod(this.server, this, method, params);
      fault.release(() => this.answer(id, { result }));
    } catch (error) {
      fault.release(() => this.refuse(id, error));
    }
    this.server.save();
  }

  close(code = 1000, reason = ""): void {
    this.wire.close(code, reason);
    this.forget();
  }

  /** The socket is gone. */
  forget(): void {
    this.login = undefined;
    this.server.connections.delete(this);
  }

  private refuse(id: Request["id"], error: unknown): void {
    if (error instanceof ApiError) {
      const { code, message, data } = error;
      this.answer(id, { error: { code, message, ...(data && { data }) } });
    } else {
      this.server.log(`Fault: ${error instanceof Error ? error.stack : error}`);
      this.answer(id, { error: { code: CommonErrorCode.InternalError, message: "Internal error" } });
    }
  }

  private answer(id: Request["id"], outcome: { result: unknown } | { error: JsonRpcErrorBody }): void {
    // A message without id asks for no answer.
    if (id !== undefined) {
      this.send(JSON.stringify({ jsonrpc: "2.0", ...outcome, id }));
    }
  }
}
