import type { WalletLimit } from "api";
import type { LoadOptions } from "common";
import {
  type CurrencyDescription,
  type Root,
  toCurrencyDescriptionFromCrypto,
  type WalletLimitPeriod,
  WalletLimitStatus,
} from "core";
import { action, computed, makeObservable, observableRef, runInAction } from "mobx";
import { findLimit } from "../limitItems";

/** The limits of one wallet. */
export class ShowLimitBindingState {
  private _limits?: readonly WalletLimit[] = undefined;
  private _walletId?: string = undefined;

  constructor(
    private readonly root: Pick<Root, "currencyStore" | "tovrinWalletJsonRpcClient" | "walletStore">,
  ) {
    makeObservable<this, "_limits" | "_walletId" | "_show">(this, {
      _limits: observableRef,
      _walletId: observableRef,
      currency: computed,
      _show: action,
    });
  }

  get isLoaded(): boolean {
    return this._limits !== undefined;
  }

  /** Of the wallet, whether it has limits or not. */
  get currency(): CurrencyDescription | undefined {
    const { currencyStore, walletStore } = this.root;
    const currency = currencyStore.getCryptoCurrency(walletStore.getWalletById(this._walletId)?.currency);
    return currency && toCurrencyDescriptionFromCrypto(currency);
  }

  readonly getActiveLimit = (period: WalletLimitPeriod): WalletLimit | undefined =>
    findLimit(this._limits, period, WalletLimitStatus.Active);

  readonly getWaitingForActivationLimit = (period: WalletLimitPeriod): WalletLimit | undefined =>
    findLimit(this._limits, period, WalletLimitStatus.WaitingForActivation);

  /** The value that a new one for the other period has to fit. */
  getNewestValue(period: WalletLimitPeriod): string | undefined {
    return (this.getWaitingForActivationLimit(period) ?? this.getActiveLimit(period))?.limit;
  }

  /** After a failure what was loaded before stays. Another wallet's limits don't. */
  async refresh(walletId: string, options?: LoadOptions): Promise<void> {
    const { currencyStore, tovrinWalletJsonRpcClient, walletStore } = this.root;
    this._show(walletId);
    void currencyStore.refreshCryptoCurrencies(options);
    if (!walletStore.getWalletById(walletId)) {
      void walletStore.refreshWallets(options);
    }
    const answer = await tovrinWalletJsonRpcClient.call(
      "wallets.limits",
      { wallets_ids: [walletId] },
      options,
    );
    if (answer.success && this._walletId === walletId) {
      runInAction(() => {
        this._limits = answer.right.limits;
      });
    }
  }

  private _show(walletId: string): void {
    if (this._walletId !== walletId) {
      this._walletId = walletId;
      this._limits = undefined;
    }
  }
}
