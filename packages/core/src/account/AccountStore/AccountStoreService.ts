/*
 * Holds the account in three observable parts: the loading state, the last account to show and the
 * last authorization failure. A reaction to the connection status and the access token starts an
 * authorization, whose answer fills these parts. Later changes come from `update`, from settled
 * two-factor calls of other services and from server events, and each of them replaces the state
 * object instead of changing it. One filter covers authorizations and updates, so that an outdated
 * answer can't overwrite newer data.
 */
import type { Account, JsonRpcParams, TwoFaProviderKind } from "api";
import {
  type AsyncState,
  batchDisposers,
  type ConnectionStateService,
  ConnectionStatus,
  type Disposer,
  type Either,
  type ErrorObject,
  FULFILLED,
  type JsonRpcCaller,
  listenToServerEvent,
  NETWORK_ERROR,
  PENDING,
  REJECTED,
  StaleAnswerFilter,
  success,
  type TwoFaSettingsStateImpl,
  type WebSocketConnectionTunnelImpl,
} from "common";
import { action, compareShallow, makeObservable, observableRef, reaction } from "mobx";
import type { JsonRpcClientService, JsonRpcServerService } from "../../connection";
import { getAccountFromState } from "./getAccountFromState";

export interface AccountInfo extends Account {
  /** The id of the connection on which the account was received. */
  connectionId: string | undefined;
}

/**
 * `undefined` means that no account is loaded or being loaded, as before the first authorization
 * or after `reset()`.
 */
export type AccountState = AsyncState<AccountInfo> | undefined;

/** Keeps the user's account up to date, and authorizes every new connection for it. */
export class AccountStoreService {
  private _state: AccountState;
  private _account?: AccountInfo;
  /**
   * Stored with its token, so that the error no longer shows once the token changes.
   */
  private _failure?: { token: string; error: ErrorObject };
  private readonly _calls = new StaleAnswerFilter();

  constructor(
    private readonly root: {
      readonly connection: Pick<WebSocketConnectionTunnelImpl, "getId">;
      readonly connectionState: Pick<ConnectionStateService, "latestStatus">;
      readonly freshAccessTokenState: { readonly token: string | undefined };
      readonly tovrinWalletJsonRpcCallRouterSource: JsonRpcClientService["settledCalls"];
      readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
      readonly tovrinWalletJsonRpcServer: Pick<JsonRpcServerService, "notification">;
      readonly twoFaSettingsState: Pick<
        TwoFaSettingsStateImpl,
        "setCurrentTwoFaProvider" | "refresh" | "reset"
      >;
    },
  ) {
    makeObservable<this, "_state" | "_account" | "_failure" | "_setState" | "_setFailure">(this, {
      _state: observableRef,
      _account: observableRef,
      _failure: observableRef,
      _setState: action,
      _setFailure: action,
    });
  }

  /**
   * The progress of loading the account. `result` contains the account once it's loaded. While the server authorizes a
   * new connection, `result` is missing, even if the account was loaded before.
   */
  get state(): AccountState {
    return this._state;
  }

  /**
   * The account for screens to show. Unlike `state`, it keeps the account while the app authorizes a new connection.
   */
  get account(): AccountInfo | undefined {
    return this._account;
  }

  /** Why the app couldn't authorize a connection with the current token. Cleared when an authorization succeeds. */
  get failure(): ErrorObject | undefined {
    return this._failure?.token === this.root.freshAccessTokenState.token ? this._failure?.error : undefined;
  }

  subscribe(): Disposer {
    return batchDisposers(
      this._authorizeConnectionAfterPin(),
      this._updateAccountWhenTwoFAEnabled(),
      this._updateAccountWhenTwoFADisabled(),
      this._updateAccountWhenServerForces(),
    );
  }

  async update(params: JsonRpcParams<"accounts.update">): Promise<Either<AccountInfo>> {
    // Register the call and read the connection id before waiting. A newer call or a reset can
    // then outdate this one, and the account keeps the id of the connection that was current when
    // the call began, even if another opens meanwhile.
    const accept = this._calls.start();
    const connectionId = this.root.connection.getId();
    const answer = await this.root.tovrinWalletJsonRpcClient.call("accounts.update", params);
    if (!answer.success) {
      return answer;
    }
    const account = { ...answer.right, connectionId };
    // An outdated answer is still returned to the caller, but doesn't touch the state. A failed
    // update doesn't either.
    if (accept()) {
      this._setState({ status: FULFILLED, result: account });
    }
    return success(account);
  }

  reset(): void {
    // Drop pending answers first, or a late one could restore the account after sign-out.
    this._calls.ignorePending();
    this._setState(undefined);
    this.root.twoFaSettingsState.setCurrentTwoFaProvider(undefined);
  }

  private _authorizeConnectionAfterPin(): Disposer {
    const { connectionState, freshAccessTokenState } = this.root;
    // The effect doesn't run for the values present at the start, only for later changes. The
    // shallow comparison is needed because the first function returns a new object each time.
    // Moving between two statuses that both aren't open therefore triggers nothing.
    return reaction(
      () => ({
        isOpen: connectionState.latestStatus === ConnectionStatus.Open,
        token: freshAccessTokenState.token,
      }),
      ({ isOpen, token }, previous) => {
        // Losing the token doesn't clear the account. That is left to `reset()`.
        if (token === undefined) {
          return;
        }
        if (token !== previous.token) {
          // Discard unsaved changes, because another person may have signed in or unlocked the app.
          this.root.twoFaSettingsState.reset();
        }
        if (isOpen) {
          void this._updateAccountThroughAuthorization(token);
        }
      },
      { equals: compareShallow },
    );
  }

  private async _updateAccountThroughAuthorization(token: string): Promise<Either<Account> | undefined> {
    const connectionId = this.root.connection.getId();
    // A new token on a connection that already has its account needs no second authorization.
    // After a rejection, or while one is pending, the call is made again.
    if (this._state?.status === FULFILLED && this._state.result.connectionId === connectionId) {
      return undefined;
    }
    // Answers to earlier calls, including updates, must not change the state once this
    // authorization has begun.
    this._calls.ignorePending();
    const accept = this._calls.start();
    this._setState({ status: PENDING });
    const answer = await this.root.tovrinWalletJsonRpcClient.call("accounts.auth", { token });
    if (!accept()) {
      return answer;
    }
    if (answer.success) {
      const account = answer.right;
      // The first channel becomes the current provider. Without `channels` the provider stays as
      // it was, while an empty `channels` object sets it to undefined.
      if (account.totp_settings?.channels) {
        const [provider] = Object.keys(account.totp_settings.channels) as TwoFaProviderKind[];
        this.root.twoFaSettingsState.setCurrentTwoFaProvider(provider);
      }
      this._setState({ status: FULFILLED, result: { ...account, connectionId } });
    } else {
      this._setFailure(token, answer.left);
    }
    return answer;
  }

  private _updateAccountWhenTwoFAEnabled(): Disposer {
    return this.root.tovrinWalletJsonRpcCallRouterSource.listen("accounts.totp.set", ({ result }) => {
      if (result.success) {
        this._switchTwoFa(true);
      }
    });
  }

  private _updateAccountWhenTwoFADisabled(): Disposer {
    return this.root.tovrinWalletJsonRpcCallRouterSource.listen("accounts.totp.delete", ({ result }) => {
      if (result.success) {
        this._switchTwoFa(false);
      }
    });
  }

  private _updateAccountWhenServerForces(): Disposer {
    return listenToServerEvent(this.root, "account_info", (change) => {
      // Changes that arrive before the account is loaded are ignored, because there is nothing to
      // merge them into.
      if (this._state?.status === FULFILLED) {
        this._setState({ status: FULFILLED, result: { ...this._state.result, ...change } });
        void this.root.twoFaSettingsState.refresh();
      }
    });
  }

  private _switchTwoFa(tfa: boolean): void {
    // Skipping an unchanged flag avoids a new object, which would make observers re-run.
    if (this._state?.status === FULFILLED && this._state.result.tfa !== tfa) {
      this._setState({ status: FULFILLED, result: { ...this._state.result, tfa } });
    }
  }

  /**
   * A pending state leaves `_account` and `_failure` alone, so screens keep the old account during
   * a reconnect. A fulfilled state replaces the account, and `undefined` clears it.
   */
  private _setState(state: AccountState): void {
    this._state = state;
    if (state?.status !== PENDING) {
      this._failure = undefined;
      this._account = getAccountFromState(state);
    }
  }

  private _setFailure(token: string, error: ErrorObject): void {
    // Set directly instead of through `_setState`, which would clear the account and the failure.
    this._state = { status: REJECTED, error };
    // If the server has already rejected this token, keep that error even if the connection is lost afterwards.
    if (error.kind !== NETWORK_ERROR || this._failure?.token !== token) {
      // If token "a" was rejected and the network then fails, the rejection stays. A network error
      // for a new token "b" replaces it.
      this._failure = { token, error };
    }
  }
}
