import {
  type Account,
  type TotpActionType,
  type TwoFaProof,
  TwoFaProviderKind,
  type TwoFaSettings,
} from "api";
import { action, actionBound, makeObservable, observableRef } from "mobx";
import { AnswerOrder, type Either, type JsonStore, success } from "../basics";
import { ConnectionStatus, type JsonRpcCaller } from "../connection";
import { toISODateString } from "../time";
import { TWO_FA_SECRET } from "./SetupKey";

interface TwoFaAction {
  type: string;
  enabled: boolean;
}

/** State of one account. Log-out resets nothing here, so the next user must not meet it. */
interface Owned<T> {
  readonly accountId: string | undefined;
  readonly value: T;
}

/** How the user confirms protected operations, and which ones are protected. */
export class TwoFaSettingsStateImpl {
  private _currentProvider?: TwoFaProviderKind;
  private _isAdditionalProviderHidden = false;
  private _loaded?: Owned<TwoFaSettings>;
  /** What the user switched and has not saved: the wanted state by type. */
  private _switched?: Owned<ReadonlyMap<string, boolean>>;
  private readonly _loads = new AnswerOrder();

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
      "_currentProvider" | "_isAdditionalProviderHidden" | "_loaded" | "_switched" | "_take" | "_takeSaved"
    >(this, {
      _currentProvider: observableRef,
      _isAdditionalProviderHidden: observableRef,
      _loaded: observableRef,
      _switched: observableRef,
      setCurrentTwoFaProvider: action,
      setAdditionalTwoFaProvider: action,
      switchAction: actionBound,
      reset: actionBound,
      _take: action,
      _takeSaved: action,
    });
  }

  get currentTwoFaProvider(): TwoFaProviderKind | undefined {
    return this._currentProvider;
  }

  setCurrentTwoFaProvider(kind?: TwoFaProviderKind): void {
    if (kind && !this._currentProvider) {
      // The server and the user's authenticator share the key now.
      void this.root.jsonSecureKeyValueStore.delete(TWO_FA_SECRET);
    }
    this._currentProvider = kind;
  }

  /** Telegram, when it is a channel beside the current one. */
  get additionalTwoFaProvider(): TwoFaProviderKind | undefined {
    const { Telegram } = TwoFaProviderKind;
    return !this._isAdditionalProviderHidden &&
      this._currentProvider !== Telegram &&
      this.channels.includes(Telegram)
      ? Telegram
      : undefined;
  }

  /** Nothing hides the additional provider until the settings are loaded again. */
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
      (Object.keys(account.totp_settings.channels) as TwoFaProviderKind[])
    );
  }

  getAvailableProviders(account = this._account): TwoFaProviderKind[] {
    return this._getSettings(account)?.available_channels ?? Object.values(TwoFaProviderKind);
  }

  /** Also answers before the sign-in is complete. */
  async getOptimisticTwoFaProvider(): Promise<TwoFaProviderKind | undefined> {
    if (this._account) {
      return this._currentProvider;
    }
    const hasRemoteChannel = await this.root.jsonSecureKeyValueStore.get("hasRemoteChannel");
    return hasRemoteChannel.success && hasRemoteChannel.right === true
      ? TwoFaProviderKind.Telegram
      : undefined;
  }

  /** Keeps what the user switched: every focus of the screen calls this. */
  async refresh(): Promise<void> {
    if (this.root.connectionState.latestStatus !== ConnectionStatus.Open) {
      return;
    }
    const isNewest = this._loads.start();
    const settings = await this.root.tovrinWalletJsonRpcClient.call("accounts.totp.settings.get", {});
    // Whoever waited for this load finds its answer, also while another one runs.
    if (settings.success && isNewest()) {
      this._take(settings.right);
    }
  }

  get actions(): TwoFaAction[] {
    const switched = this._getSwitched();
    return this._serverActions.map(({ type, enabled }) => ({ type, enabled: switched.get(type) ?? enabled }));
  }

  get isEdited(): boolean {
    return this._getChanged().length > 0;
  }

  switchAction({ type }: { type: string }): void {
    const current = this.actions.find((candidate) => candidate.type === type);
    if (current) {
      const value = new Map(this._getSwitched()).set(type, !current.enabled);
      this._switched = { accountId: this._account?.id, value };
    }
  }

  reset(): void {
    this._switched = undefined;
  }

  /** The types that the user switched on. */
  getIncluded(): string[] {
    return this._getChanged().flatMap(({ type, enabled }) => (enabled ? [type] : []));
  }

  /** The types that the user switched off. */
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
    this._takeSaved(excluded, included);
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

  private _getSwitched(): ReadonlyMap<string, boolean> {
    const switched = this._switched;
    return switched && switched.accountId === this._account?.id ? switched.value : new Map();
  }

  private _getChanged(): TwoFaAction[] {
    const switched = this._getSwitched();
    return this._serverActions.flatMap(({ type, enabled }) =>
      (switched.get(type) ?? enabled) === enabled ? [] : [{ type, enabled: !enabled }],
    );
  }

  private _take(settings: TwoFaSettings): void {
    this._loaded = { accountId: this._account?.id, value: settings };
    this.setCurrentTwoFaProvider(settings.channels[0]);
    this._isAdditionalProviderHidden = false;
  }

  private _takeSaved(excluded: string[], included: string[]): void {
    // A load that is still on its way may hold the actions from before.
    this._loads.ignorePending();
    this._switched = undefined;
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
