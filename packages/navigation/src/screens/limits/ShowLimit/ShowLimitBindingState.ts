import type { WalletLimit } from "api";
import type { LoadOptions } from "common";
import { type CurrencyDescription, type Root, WalletLimitPeriod, WalletLimitStatus } from "core";
import { computed, makeObservable, observableRef, runInAction } from "mobx";
import { findLimit, toLimitCurrency } from "../limitItems";

/** The limits of one wallet. */
export class ShowLimitBindingState {
  private _limits?: readonly WalletLimit[] = undefined;

  constructor(
    private readonly root: Pick<Root, "currencyStore" | "tovrinWalletJsonRpcClient" | "walletStore">,
    private readonly _walletId: string,
  ) {
    makeObservable<this, "_limits">(this, { _limits: observableRef, currency: computed });
  }

  get isLoaded(): boolean {
    return this._limits !== undefined;
  }

  /** The wallet's currency. It doesn't come from the limits, because the wallet may not have any. */
  get currency(): CurrencyDescription | undefined {
    const { currencyStore, walletStore } = this.root;
    const currency = currencyStore.getCryptoCurrency(walletStore.getWalletById(this._walletId)?.currency);
    return currency && toLimitCurrency(currency);
  }

  readonly getActiveLimit = (period: WalletLimitPeriod): WalletLimit | undefined =>
    findLimit(this._limits, period, WalletLimitStatus.Active);

  readonly getWaitingForActivationLimit = (period: WalletLimitPeriod): WalletLimit | undefined =>
    findLimit(this._limits, period, WalletLimitStatus.WaitingForActivation);

  /** Whether the wallet has a limit, even if it doesn't apply yet. */
  get hasLimits(): boolean {
    return Object.values(WalletLimitPeriod).some(
      (period) => this.getActiveLimit(period) ?? this.getWaitingForActivationLimit(period),
    );
  }

  /**
   * Loads the limits and everything that is needed to show them. If this fails, the previous data stays. Returns
   * whether the limits are up to date and can be shown.
   */
  readonly refresh = async (options?: LoadOptions): Promise<boolean> => {
    const { currencyStore, walletStore } = this.root;
    const [isNew] = await Promise.all([
      this._loadLimits(options),
      currencyStore.refreshCryptoCurrencies(options),
      walletStore.getWalletById(this._walletId) ?? walletStore.refreshWallets(options),
    ]);
    return isNew && this.currency !== undefined;
  };

  private async _loadLimits(options?: LoadOptions): Promise<boolean> {
    const answer = await this.root.tovrinWalletJsonRpcClient.call(
      "wallets.limits",
      { wallets_ids: [this._walletId] },
      options,
    );
    if (answer.success) {
      runInAction(() => {
        this._limits = answer.right.limits;
      });
    }
    return answer.success;
  }
}
