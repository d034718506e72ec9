import { CommonErrorCode, type JsonRpcMethod } from "api";
import {
  batchDisposers,
  ConnectionStatus,
  type Disposer,
  type ErrorObject,
  type ErrorRepositoryImpl,
  GENERAL_JSON_RPC_ERROR,
  TUNNEL_INCOMING_MESSAGE,
  TUNNEL_OUTGOING_MESSAGE,
  UNKNOWN_ERROR,
  type WebSocketConnectionTunnelImpl,
} from "common";
import { action, actionBound, makeObservable, observableRef } from "mobx";
import { CRITICAL_SERVER_ERRORS } from "../../errors";
import { BACKGROUND_CALLS } from "../backgroundCalls";
import { getServerError } from "../getServerError";
import type { StringToJsonTunnelAdapter } from "../JsonTunnel";
import { isRequest, isResponse, type JsonRpcId, type JsonRpcResponse } from "../jsonRpcMessages";

/** These errors always open an error screen, because the server returns them for every call. */
const APP_WIDE_ERROR_CODES: readonly unknown[] = [CommonErrorCode.Maintenance, CommonErrorCode.UserBanned];

/** The latest server error that no screen can recover from. */
export class CriticalErrorStateService {
  private _latest?: ErrorObject;
  /** The methods of pending calls, by id. */
  private readonly _calls = new Map<JsonRpcId | undefined, JsonRpcMethod>();
  /** Methods whose error the user has already seen. A method is removed when it succeeds again. */
  private readonly _seen = new Set<JsonRpcMethod | undefined>();

  constructor(
    private readonly root: {
      readonly connection: Pick<WebSocketConnectionTunnelImpl, "status">;
      readonly errorRepository: ErrorRepositoryImpl;
    },
    private readonly _tunnel: Pick<StringToJsonTunnelAdapter, "io">,
  ) {
    makeObservable<this, "_latest" | "_setLatest">(this, {
      _latest: observableRef,
      _setLatest: action,
      clear: actionBound,
    });
  }

  get latest(): ErrorObject | undefined {
    return this._latest;
  }

  subscribe(): Disposer {
    return batchDisposers(
      this._tunnel.io.listen(TUNNEL_OUTGOING_MESSAGE, (message) => {
        if (isRequest(message)) {
          this._calls.set(message.id, message.method as JsonRpcMethod);
        }
      }),
      this._tunnel.io.listen(TUNNEL_INCOMING_MESSAGE, (message) => {
        if (isResponse(message)) {
          this._receive(message);
        }
      }),
      // Forget pending calls, because the server only answers a call on the connection that it was sent on.
      this.root.connection.status.listen(ConnectionStatus.Closed, () => this._calls.clear()),
    );
  }

  clear(): void {
    this._latest = undefined;
  }

  /** Call this when the user reloads a screen, so that an error screen opens again if the same call still fails. */
  forgetSeenErrors(): void {
    this._seen.clear();
  }

  reset(): void {
    this._seen.clear();
    this.clear();
  }

  private _receive(response: JsonRpcResponse): void {
    const method = this._calls.get(response.id);
    this._calls.delete(response.id);
    const body = getServerError(response);
    if (!body) {
      this._seen.delete(method);
      return;
    }
    const error = this._toCriticalError(body);
    // Don't open another error screen while the same call keeps failing. If one is open, it shows the latest error.
    const isIgnored = BACKGROUND_CALLS.has(method) || (this._seen.has(method) && !this._latest);
    if (error && (!isIgnored || APP_WIDE_ERROR_CODES.includes(body.code))) {
      this._seen.add(method);
      this._setLatest(error);
    }
  }

  private _setLatest(error: ErrorObject): void {
    this._latest = error;
  }

  private _toCriticalError(body: Record<string, unknown>): ErrorObject | undefined {
    const ServerError = CRITICAL_SERVER_ERRORS.get(body.code);
    if (ServerError) {
      const raw = new ServerError(undefined, { cause: body });
      return this.root.errorRepository.create({ kind: UNKNOWN_ERROR, raw });
    }
    if (body.code === CommonErrorCode.UserBanned) {
      const description = `${body.code} ${body.message}`;
      return this.root.errorRepository.create({ kind: GENERAL_JSON_RPC_ERROR, body, description });
    }
    return undefined;
  }
}
