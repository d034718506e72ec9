import {
  type Account,
  type OpaqueId,
  type TotpActionType,
  type TwoFaProof,
  TwoFaProviderKind,
  type TwoFaSettings,
} from "api";
import { action, actionBound, makeObservable, observableRef } from "mobx";
import { type Either, type JsonStore, StaleAnswerFilter, success } from "../basics";
import { ConnectionStatus, type JsonRpcCaller } from "../connection";
import { toISODateString } from "../time";

/** The name under which the setup key is stored while the user links an authenticator app. */
export const TWO_FA_SECRET = "twoFaSecret";

interface TwoFaAction {
  type: string;
  enabled: boolean;
}

/**
 * A value and the account that it belongs to. Signing out doesn't reset this state, so the account id keeps the next
 * user from seeing the value.
 */
interface Owned<T> {
  readonly accountId: OpaqueId | undefined;
  readonly value: T;
}

/** How the user confirms protected operations, and which operations are protected. */
export class TwoFaSettingsStateImpl {
  private _currentProvider?: TwoFaProviderKind;
  private _isAdditionalProviderHidden = false;
  private _loaded?: Owned<TwoFaSettings>;
  /** Unsaved changes: the new state of each type of action that the user has toggled. */
  private _unsaved?: Owned<ReadonlyMap<string, boolean>>;
  private readonly _loads = new StaleAnswerFilter();

  constructor(
    private readonly root: {
      readonly accountStore: { readonly account?: Account };
      readonly connectionState: { readonly latestStatus: ConnectionStatus };
      readonly jsonSecureKeyValueStore: JsonStore & { delete(key: string): Promise<Either> };
      readonly time: { now(): number };
      readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
    },
  ) {
    makeObservable<
      this,
      "_currentProvider" | "_isAdditionalProviderHidden" | "_loaded" | "_unsaved" | "_apply" | "_applySaved"
    >(this, {
      _currentProvider: observableRef,
      _isAdditionalProviderHidden: observableRef,
      _loaded: observableRef,
      _unsaved: observableRef,
      setCurrentTwoFaProvider: action,
      setAdditionalTwoFaProvider: action,
      switchAction: actionBound,
      reset: actionBound,
      _apply: action,
      _applySaved: action,
    });
  }

  get currentTwoFaProvider(): TwoFaProviderKind | undefined {
    return this._currentProvider;
  }

  setCurrentTwoFaProvider(kind?: TwoFaProviderKind): void {
    this._currentProvider = kind;
  }

  /** Telegram, if the user has linked it in addition to the current provider. */
  get additionalTwoFaProvider(): TwoFaProviderKind | undefined {
    const { Telegram } = TwoFaProviderKind;
    return !this._isAdditionalProviderHidden &&
      this._currentProvider !== Telegram &&
      this.channels.includes(Telegram)
      ? Telegram
      : undefined;
  }

  /** `undefined` hides the additional provider until the settings are loaded again. */
  setAdditionalTwoFaProvider(kind?: TwoFaProviderKind): void {
    this._isAdditionalProviderHidden = kind === undefined;
  }

  get channels(): TwoFaProviderKind[] {
    const account = this._account;
    if (!account) {
      return [];
    }
    return (
      this._getSettings(account)?.channels ??
      (Object.keys(account.totp_settings.channels ?? {}) as TwoFaProviderKind[])
    );
  }

  getAvailableProviders(account = this._account): TwoFaProviderKind[] {
    return this._getSettings(account)?.available_channels ?? Object.values(TwoFaProviderKind);
  }

  /** Returns the current provider, or a guess if the account hasn't been loaded yet. */
  async getOptimisticTwoFaProvider(): Promise<TwoFaProviderKind | undefined> {
    if (this._account) {
      return this._currentProvider;
    }
    const hasRemoteChannel = await this.root.jsonSecureKeyValueStore.get("hasRemoteChannel");
    return hasRemoteChannel.success && hasRemoteChannel.right === true
      ? TwoFaProviderKind.Telegram
      : undefined;
  }

  /**
   * Reloads the settings, but keeps unsaved changes, because the settings are also reloaded while the user is editing
   * them, such as after a reconnection.
   */
  async refresh(): Promise<void> {
    if (this.root.connectionState.latestStatus !== ConnectionStatus.Open) {
      return;
    }
    const accept = this._loads.start();
    const settings = await this.root.tovrinWalletJsonRpcClient.call("accounts.totp.settings.get", {});
    // Apply the answer even if another load is running, because the caller expects the new settings when this promise
    // resolves.
    if (settings.success && accept()) {
      this._apply(settings.right);
    }
  }

  /** Whether the settings of the current user have been loaded. */
  get isLoaded(): boolean {
    return this._getSettings(this._account) !== undefined;
  }

  get actions(): TwoFaAction[] {
    const unsaved = this._getUnsaved();
    return this._serverActions.map(({ type, enabled }) => ({ type, enabled: unsaved.get(type) ?? enabled }));
  }

  get isEdited(): boolean {
    return this._getChanged().length > 0;
  }

  switchAction({ type }: { type: string }): void {
    const current = this.actions.find((candidate) => candidate.type === type);
    if (current) {
      const value = new Map(this._getUnsaved()).set(type, !current.enabled);
      this._unsaved = { accountId: this._account?.id, value };
    }
  }

  reset(): void {
    this._unsaved = undefined;
  }

  /** The types of actions for which two-factor authentication will be turned on when the user saves the changes. */
  getIncluded(): string[] {
    return this._getChanged().flatMap(({ type, enabled }) => (enabled ? [type] : []));
  }

  /** The types of actions for which two-factor authentication will be turned off when the user saves the changes. */
  getExcluded(): string[] {
    return this._getChanged().flatMap(({ type, enabled }) => (enabled ? [] : [type]));
  }

  update(code: string, excluded: string[], included: string[]): Promise<Either> {
    return this.save({ code_2fa: code, utc_2fa: toISODateString(this.root.time.now()) }, excluded, included);
  }

  updateByBiometric(proof: {
    biometrySignature: string;
    payload: string;
    serverSignature: string;
    excluded: string[];
    included: string[];
  }): Promise<Either> {
    return this.save(
      {
        biometry_signature: proof.biometrySignature,
        payload: proof.payload,
        server_signature: proof.serverSignature,
      },
      proof.excluded,
      proof.included,
    );
  }

  async save(proof: TwoFaProof, excluded: string[], included: string[]): Promise<Either> {
    const saved = await this.root.tovrinWalletJsonRpcClient.call("accounts.totp.settings.set", {
      ...proof,
      included: included as TotpActionType[],
      excluded: excluded as TotpActionType[],
    });
    if (!saved.success) {
      return saved;
    }
    this._applySaved(excluded, included);
    return success();
  }

  private get _account(): Account | undefined {
    return this.root.accountStore.account;
  }

  private get _serverActions(): TwoFaAction[] {
    return this._getSettings(this._account)?.actions ?? [];
  }

  private _getSettings(account: Account | undefined): TwoFaSettings | undefined {
    return this._loaded?.accountId === account?.id ? this._loaded?.value : undefined;
  }

  private _getUnsaved(): ReadonlyMap<string, boolean> {
    const unsaved = this._unsaved;
    return unsaved && unsaved.accountId === this._account?.id ? unsaved.value : new Map();
  }

  private _getChanged(): TwoFaAction[] {
    const unsaved = this._getUnsaved();
    return this._serverActions.flatMap(({ type, enabled }) =>
      (unsaved.get(type) ?? enabled) === enabled ? [] : [{ type, enabled: !enabled }],
    );
  }

  private _apply(settings: TwoFaSettings): void {
    this._loaded = { accountId: this._account?.id, value: settings };
    this.setCurrentTwoFaProvider(settings.channels[0]);
    if (this._account?.tfa) {
      // Delete the stored setup key. It's no longer needed once two-factor authentication is on.
      void this.root.jsonSecureKeyValueStore.delete(TWO_FA_SECRET);
    }
    this._isAdditionalProviderHidden = false;
  }

  private _applySaved(excluded: string[], included: string[]): void {
    // Ignore loads in progress, which may still return the old actions.
    this._loads.ignorePending();
    this._unsaved = undefined;
    if (this._loaded) {
      const { accountId, value } = this._loaded;
      const actions = value.actions.map(({ type, enabled }) => ({
        type,
        enabled: included.includes(type) || (enabled && !excluded.includes(type)),
      }));
      this._loaded = { accountId, value: { ...value, actions } };
    }
  }
}
