import {
  type AuthStateService,
  type ConnectionStateService,
  ConnectionStatus,
  type ErrorObject,
  type ErrorRepositoryImpl,
  FULFILLED,
  getErrorCode,
  getErrorMessage,
  type IntervalRetryStrategyImpl,
  NETWORK_ERROR,
  PENDING,
  REJECTED,
  RETRY_STRATEGY_PENDING,
  RETRY_STRATEGY_SUCCEEDED,
  TIMEOUT_ERROR,
  UNKNOWN_ERROR,
} from "common";
import { computed, makeObservable } from "mobx";
import type { AccountStoreService } from "../../account";
import { ErrorRecognizerStatic } from "../../errors";
import {
  AUTHORIZED,
  type AuthResult,
  MULTI_FACTOR,
  type PreAuthCredentials,
  UNAUTHORIZED,
} from "../authResult";
import {
  ASK_NEW_PIN,
  ASK_OTP,
  ASK_PIN,
  type AuthRoute,
  CONGRATULATE,
  PRE_CLOSE_MESSAGE,
  SHOW_ACCOUNT_ERROR,
  SHOW_AUTH_ERROR,
  SHOW_CONNECTION_ERROR,
  SHOW_CRITICAL_ERROR,
  SHOW_PENDING_AUTH,
  SHOW_PENDING_CONNECTION,
  TOKEN_EXPIRED_ERROR,
  WELCOME,
} from "./authRoute";

interface FreshTokenState {
  readonly isStale: boolean;
}

/** Decides whether a sign-in, loading or error screen covers the app, and which one. */
export class AuthNavigationHelperImpl {
  constructor(
    private readonly root: {
      readonly accountStore: Pick<AccountStoreService, "state" | "account" | "failure">;
      readonly authState: Pick<AuthStateService<AuthResult>, "latest">;
      readonly connectionState: Pick<ConnectionStateService, "latestStatus" | "latestError" | "id">;
      readonly criticalErrorState: { readonly latest: ErrorObject | undefined };
      readonly errorRepository: ErrorRepositoryImpl;
      readonly freshAccessTokenState: FreshTokenState;
      readonly freshMultiFactorTokenState: FreshTokenState;
      readonly localization: { getTranslation(key: "exception.stage.auth05"): string };
      readonly retryStrategyState: Pick<IntervalRetryStrategyImpl, "latestStatus" | "latestResult">;
      readonly telegramMiniApp: { readonly appShouldBeClosed: boolean };
    },
  ) {
    makeObservable<this, "_unexplainedError">(this, {
      route: computed({ equals: isSameScreen }),
      _unexplainedError: computed,
    });
  }

  /** `undefined` if the user can see the app itself. */
  get route(): AuthRoute | undefined {
    const { authState, criticalErrorState, telegramMiniApp } = this.root;
    if (criticalErrorState.latest) {
      return { kind: SHOW_CRITICAL_ERROR, params: { error: criticalErrorState.latest } };
    }
    if (telegramMiniApp.appShouldBeClosed) {
      return { kind: PRE_CLOSE_MESSAGE };
    }
    const state = authState.latest;
    if (!state || state.status === PENDING) {
      return { kind: SHOW_PENDING_AUTH };
    }
    if (state.status === REJECTED) {
      return ErrorRecognizerStatic.getPinError(state.error)
        ? { kind: ASK_PIN }
        : { kind: SHOW_AUTH_ERROR, params: { error: state.error } };
    }
    switch (state.result.kind) {
      case UNAUTHORIZED:
        return { kind: WELCOME };
      case MULTI_FACTOR:
        return { kind: this.root.freshMultiFactorTokenState.isStale ? TOKEN_EXPIRED_ERROR : ASK_OTP };
      case AUTHORIZED:
        return this._getRouteOfSignedIn();
      default:
        return { kind: this._getPreAuthScreen(state.result.credentials) };
    }
  }

  private _getPreAuthScreen({ isNew, hasPin }: PreAuthCredentials) {
    if (isNew) {
      return CONGRATULATE;
    }
    if (this.root.freshMultiFactorTokenState.isStale) {
      return TOKEN_EXPIRED_ERROR;
    }
    return hasPin ? ASK_PIN : ASK_NEW_PIN;
  }

  private _getRouteOfSignedIn(): AuthRoute | undefined {
    const { connectionState, freshAccessTokenState, retryStrategyState } = this.root;
    const { latestResult } = retryStrategyState;
    if (retryStrategyState.latestStatus === RETRY_STRATEGY_PENDING) {
      return latestResult === RETRY_STRATEGY_SUCCEEDED
        ? this._getRouteOfReconnection(SHOW_PENDING_CONNECTION)
        : { kind: SHOW_PENDING_CONNECTION };
    }
    if (freshAccessTokenState.isStale && !this._isSocketInUse()) {
      return { kind: ASK_PIN };
    }
    if (connectionState.latestStatus === ConnectionStatus.Open) {
      return this._getRouteOfConnected();
    }
    if (latestResult === RETRY_STRATEGY_SUCCEEDED) {
      return this._getRouteOfReconnection(SHOW_PENDING_CONNECTION);
    }
    return latestResult === undefined
      ? { kind: SHOW_PENDING_CONNECTION }
      : {
          kind: SHOW_CONNECTION_ERROR,
          params: { error: connectionState.latestError ?? this._unexplainedError },
        };
  }

  /**
   * Whether the app has already sent its token over the current connection. The server only checks the token once per
   * connection, so it doesn't matter if the token expires later. Also `true` if the authorization is pending or has
   * failed, because `_getRouteOfConnected` chooses the screen in these cases.
   */
  private _isSocketInUse(): boolean {
    const { accountStore, connectionState } = this.root;
    const account = accountStore.state;
    return (
      connectionState.latestStatus === ConnectionStatus.Open &&
      account !== undefined &&
      (account.status !== FULFILLED || account.result.connectionId === connectionState.id)
    );
  }

  private _getRouteOfConnected(): AuthRoute | undefined {
    const { state } = this.root.accountStore;
    if (!state) {
      return { kind: SHOW_PENDING_AUTH };
    }
    if (state.status === PENDING) {
      return this._getRouteOfReconnection(SHOW_PENDING_AUTH);
    }
    return state.status === FULFILLED ? undefined : getRouteOfFailure(state.error);
  }

  /**
   * Chooses the screen while the app connects. Users who were already in the app stay there, and others see a loading
   * screen. If the latest authorization has failed, they may see the PIN screen or an error instead.
   */
  private _getRouteOfReconnection(
    kind: typeof SHOW_PENDING_CONNECTION | typeof SHOW_PENDING_AUTH,
  ): AuthRoute | undefined {
    const { account, failure } = this.root.accountStore;
    // Don't interrupt users who were already in the app if the failure was only a network error.
    if (failure && !(account && failure.kind === NETWORK_ERROR)) {
      return getRouteOfFailure(failure);
    }
    return account ? undefined : { kind };
  }

  /** The error to show if the connection has failed without reporting one. */
  private get _unexplainedError(): ErrorObject {
    return this.root.errorRepository.create({
      kind: UNKNOWN_ERROR,
      description: this.root.localization.getTranslation("exception.stage.auth05"),
    });
  }
}

function getRouteOfFailure(error: ErrorObject): AuthRoute {
  return ErrorRecognizerStatic.isTokenExpiredInJsonRpc(error)
    ? { kind: ASK_PIN }
    : { kind: SHOW_ACCOUNT_ERROR, params: { error } };
}

/** Whether two routes show the same screen, so that it doesn't have to re-render. */
function isSameScreen(a?: AuthRoute, b?: AuthRoute): boolean {
  return a?.kind === b?.kind && isSameError(a?.params?.error, b?.params?.error);
}

/** Compares what the errors say, because every answer of the server creates a new error object. */
function isSameError(a?: ErrorObject, b?: ErrorObject): boolean {
  if (!a || !b) {
    return a === b;
  }
  const isSameAnswer =
    getErrorCode(a) === getErrorCode(b) &&
    a.description === b.description &&
    getErrorMessage(a.raw) === getErrorMessage(b.raw);
  return a.kind === b.kind && (a.kind === NETWORK_ERROR || a.kind === TIMEOUT_ERROR || isSameAnswer);
}
