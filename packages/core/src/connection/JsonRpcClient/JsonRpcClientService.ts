/*
 * Sends JSON-RPC requests through the tunnel and matches the incoming responses to them by id.
 * `call` registers an entry in `_pending`, sends the request and waits until something settles the
 * entry: a response, a timeout, an abort, a failed send or a change of the connection. A
 * successful answer is then validated by `readAnswer`. Failures are returned as `Either` values,
 * and each result is also published on `settledCalls`.
 */
import type { JsonRpcMethod, JsonRpcParams, JsonRpcResult } from "api";
import {
  batchDisposers,
  CANCELLATION_ERROR,
  type CallOptions,
  ConnectionStatus,
  type Disposer,
  type Either,
  type ErrorObject,
  type ErrorRepositoryImpl,
  error,
  GENERAL_JSON_RPC_ERROR,
  type JsonRpcCaller,
  NETWORK_ERROR,
  RouterImpl,
  success,
  TIMEOUT_ERROR,
  type TimeImpl,
  TUNNEL_INCOMING_MESSAGE,
  UNKNOWN_ERROR,
  type WebSocketConnectionTunnelImpl,
} from "common";
import { readAnswer } from "../answers";
import { BACKGROUND_CALLS } from "../backgroundCalls";
import type { StringToJsonTunnelAdapter } from "../JsonTunnel";
import { isError, isResponse, isSuccess, type JsonRpcId, type JsonRpcMessage } from "../jsonRpcMessages";

const UPLOAD = "accounts.documents.upload";
/** Milliseconds. If an upload takes longer, the app treats it as failed. */
const UPLOAD_TIMEOUT = 5 * 60_000;

type SettledCalls = { [M in JsonRpcMethod]: [call: { result: Either<JsonRpcResult<M>> }] };

interface PendingCall {
  readonly method: JsonRpcMethod;
  /**
   * The connection that was current when the call was registered. `_endCallsExceptOn` compares it
   * with the one that has just opened.
   */
  readonly connectionId: string | undefined;
  settle(result: Either<unknown>): void;
}

/**
 * Calls the server's methods. Every call ends exactly once: when it's answered or cancelled, when it times out, when it
 * can't be sent, or when the connection that it was sent on closes. Calls are never retried.
 */
export class JsonRpcClientService implements JsonRpcCaller {
  /** Reports the result of every call, by method. */
  readonly settledCalls = new RouterImpl<SettledCalls>();
  private readonly _pending = new Map<JsonRpcId, PendingCall>();
  /**
   * The time of the last incoming message of any kind, including those that answer no call. The
   * timeout uses it to tell a slow answer from a dead connection.
   */
  private _lastMessageAt = 0;

  constructor(
    private readonly root: {
      readonly connection: Pick<WebSocketConnectionTunnelImpl, "status" | "disconnect">;
      readonly errorRepository: ErrorRepositoryImpl;
      readonly time: TimeImpl;
    },
    private readonly _tunnel: Pick<StringToJsonTunnelAdapter, "io" | "getId" | "send">,
    private readonly _createId: () => number,
    private readonly _timeout: number,
  ) {}

  subscribe(): Disposer {
    return batchDisposers(
      this._tunnel.io.listen(TUNNEL_INCOMING_MESSAGE, (message) => this._receive(message)),
      this.root.connection.status.domain.listen(({ theme }) =>
        this._endCallsExceptOn(theme === ConnectionStatus.Open ? this._tunnel.getId() : undefined),
      ),
    );
  }

  async call<M extends JsonRpcMethod>(
    method: M,
    params?: JsonRpcParams<M>,
    options?: CallOptions,
  ): Promise<Either<JsonRpcResult<M>>> {
    const answer = await this._request(method, params, options);
    const result = answer.success ? this._read(method, answer.right) : answer;
    // Runs for failures too, and before the caller gets the result. The cast is needed because
    // TypeScript can't match the tuple to a method that is still generic.
    this.settledCalls.send(method, ...([{ result }] as SettledCalls[M]));
    return result;
  }

  /**
   * Whether a file is being uploaded. Other messages have to wait for the upload, so a silent connection isn't
   * necessarily dead.
   */
  get isUploading(): boolean {
    // Derived from the pending calls, so it turns false by itself as soon as the last upload is
    // settled, however it ended.
    return [...this._pending.values()].some(({ method }) => method === UPLOAD);
  }

  cancelCalls(): void {
    // Loops over a copy, because `settle` removes the call from the map.
    for (const call of [...this._pending.values()]) {
      call.settle(this._fail({ kind: CANCELLATION_ERROR }));
    }
  }

  private async _request(
    method: JsonRpcMethod,
    params: unknown,
    options: CallOptions = {},
  ): Promise<Either<unknown>> {
    const id = this._createId();
    // Register the call before sending it, so that a response or a closed connection finds the
    // entry even while `send` is still running.
    const end = this._waitForEnd(id, method, options);
    const request = params === undefined ? { method } : { method, params };
    const sent = await this._tunnel.send({ jsonrpc: "2.0", ...request, id }, options);
    if (!sent.success) {
      // The entry may be gone already, for example after a timeout during the send. The earlier
      // result then stands.
      this._pending.get(id)?.settle(sent);
    }
    const result = await end;
    // An error from the server is an answer, so it's returned as it is. Any other failure is
    // created anew with a note on whether the request went out, which tells the caller if the
    // server may have acted on it.
    return result.success || result.left.kind === GENERAL_JSON_RPC_ERROR
      ? result
      : this._fail({ ...result.left, unansweredCall: sent.success ? "sent" : "not sent" });
  }

  private _read<M extends JsonRpcMethod>(method: M, answer: unknown): Either<JsonRpcResult<M>> {
    const usable = readAnswer(method, answer);
    return usable === undefined
      ? this._fail({
          kind: UNKNOWN_ERROR,
          description: `The answer to "${method}" is invalid`,
          unansweredCall: "sent",
        })
      : success(usable);
  }

  private _waitForEnd(
    id: JsonRpcId,
    method: JsonRpcMethod,
    { signal, timeout = method === UPLOAD ? UPLOAD_TIMEOUT : this._timeout }: CallOptions,
  ): Promise<Either<unknown>> {
    return new Promise((resolve) => {
      // The single way to end a call. It removes the entry, the timer and the abort listener
      // together, so a later response or abort for the same id has no effect.
      const settle = (result: Either<unknown>) => {
        this._pending.delete(id);
        clearTimeout(timer);
        signal?.removeEventListener("abort", cancel);
        resolve(result);
      };
      const cancel = () => settle(this._fail({ kind: CANCELLATION_ERROR, raw: signal?.reason }));
      const timer = setTimeout(() => {
        // Settle first, so that an upload that has just timed out no longer counts in
        // `isUploading` below.
        settle(this._fail({ kind: TIMEOUT_ERROR }));
        // With a timeout of 5000, a last message 3000 ms ago counts as silence, because the limit
        // is 2500. After one 1000 ms ago the call still fails, but the connection stays.
        const isSilent = this.root.time.now() - this._lastMessageAt >= timeout / 2;
        if (isSilent && !BACKGROUND_CALLS.has(method) && !this.isUploading) {
          // The server has been silent for a while, so the connection is probably dead, even if the socket hasn't
          // noticed.
          void this.root.connection.disconnect();
        }
      }, timeout);
      signal?.addEventListener("abort", cancel);
      this._pending.set(id, { method, connectionId: this._tunnel.getId(), settle });
    });
  }

  private _receive(message: JsonRpcMessage): void {
    this._lastMessageAt = this.root.time.now();
    if (isResponse(message)) {
      // A result can come with an `error` that is `null`.
      const hasFailed = isError(message) && (message.error !== null || !isSuccess(message));
      this._pending
        .get(message.id)
        ?.settle(
          hasFailed
            ? this._fail({ kind: GENERAL_JSON_RPC_ERROR, body: message.error })
            : success(message.result),
        );
    }
  }

  /**
   * With `undefined`, as for every status but `Open`, all pending calls end. When connection "2"
   * opens, calls registered on "1" end and those on "2" go on.
   */
  private _endCallsExceptOn(connectionId: string | undefined): void {
    for (const call of [...this._pending.values()]) {
      if (connectionId === undefined || call.connectionId !== connectionId) {
        call.settle(this._fail({ kind: NETWORK_ERROR }));
      }
    }
  }

  private _fail(fields: ErrorObject): Either<never> {
    return error(this.root.errorRepository.create(fields));
  }
}
