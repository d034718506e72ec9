import { CommonErrorCode } from "api";
import {
  batchDisposers,
  type Disposer,
  type ErrorClass,
  type ErrorObject,
  type ErrorRepositoryImpl,
  GENERAL_JSON_RPC_ERROR,
  TUNNEL_INCOMING_MESSAGE,
  TUNNEL_OUTGOING_MESSAGE,
  UNKNOWN_ERROR,
} from "common";
import { action, actionBound, makeObservable, observableRef } from "mobx";
import { type AccountIdStoreService, LOG_IN, LOG_OUT, SWITCH } from "../../auth/AccountIdStore";
import { CRITICAL_SERVER_ERRORS, MaintenanceError } from "../../errors";
import { getServerError } from "../getServerError";
import type { StringToJsonTunnelAdapter } from "../JsonTunnel";
import { isRequest, isResponse, type JsonRpcId } from "../jsonRpcMessages";

/** The app sends them by itself, and nobody waits for an answer. */
const UNASKED = ["events.create", "ads.get", "blockchain_network.list", "config.exchange"];

interface Payments {
  /** The one that was sent and of which nobody knows yet whether it was made. */
  readonly open: object | undefined;
}

/** The latest answer of the server after which no screen can go on. */
export class CriticalErrorStateService {
  private _latest?: ErrorObject;
  private readonly _methods = new Map<JsonRpcId | undefined, string>();
  /** Their failures the user has seen. Loading again must not take the screen from him again. */
  private _seen = new Set<string>(UNASKED);

  constructor(
    private readonly root: {
      readonly accountIdStore: Pick<AccountIdStoreService, "events">;
      readonly errorRepository: ErrorRepositoryImpl;
      readonly exchangeAttempts: Payments;
      readonly withdrawalAttempts: Payments;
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
    const { events } = this.root.accountIdStore;
    return batchDisposers(
      this._tunnel.io.listen(TUNNEL_OUTGOING_MESSAGE, (message) => {
        if (isRequest(message)) {
          this._methods.set(message.id, message.method);
        }
      }),
      this._tunnel.io.listen(TUNNEL_INCOMING_MESSAGE, (message) => {
        const id = isResponse(message) ? message.id : undefined;
        const method = this._methods.get(id);
        this._methods.delete(id);
        const body = getServerError(message);
        const error = body && this._toCriticalError(body);
        const mayPass =
          body?.code === CommonErrorCode.Maintenance || body?.code === CommonErrorCode.UserBanned;
        if (error && (mayPass || method === undefined || !this._seen.has(method))) {
          this._seen.add(method ?? "");
          this._setLatest(error);
        }
      }),
      events.listen(LOG_IN, () => this._reset()),
      events.listen(LOG_OUT, () => this._reset()),
      events.listen(SWITCH, () => this._reset()),
    );
  }

  clear(): void {
    this._latest = undefined;
  }

  private _reset(): void {
    this.clear();
    this._seen = new Set(UNASKED);
    this._methods.clear();
  }

  private _setLatest(error: ErrorObject): void {
    this._latest = error;
  }

  private _toCriticalError(body: Record<string, unknown>): ErrorObject | undefined {
    const ServerError = CRITICAL_SERVER_ERRORS.get(body.code);
    if (ServerError && this._mayCoverScreens(ServerError)) {
      const raw = new ServerError(undefined, { cause: body });
      return this.root.errorRepository.create({ kind: UNKNOWN_ERROR, raw });
    }
    if (body.code === CommonErrorCode.UserBanned) {
      const description = `${body.code} ${body.message}`;
      return this.root.errorRepository.create({ kind: GENERAL_JSON_RPC_ERROR, body, description });
    }
    return undefined;
  }

  /** Who waits to learn whether his money has moved reads that on the screen, and may ask again there. */
  private _mayCoverScreens(ServerError: ErrorClass): boolean {
    const { exchangeAttempts, withdrawalAttempts } = this.root;
    return ServerError === MaintenanceError || !(exchangeAttempts.open ?? withdrawalAttempts.open);
  }
}
