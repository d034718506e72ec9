/*
 * Supplies the wallets to send from and, once one is chosen, the currency entry to start the form
 * with. The inherited `_toItems` builds the items from the filtered pairs and the set of closed
 * codes.
 */
import type { NetworkEntry } from "api";
import { isEnoughMoneyForSendOrExchange } from "common";
import {
  CurrencyPickerState,
  type CurrencySelectionItem,
  getCurrencyWalletPairsForUserWallets,
  getDefaultInOutCurrency,
  type Root,
} from "core";
import { computed, makeObservable } from "mobx";

/**
 * Lists the wallets that contain money. Wallets whose currency can't be sent at the moment are shown, but can't be
 * selected.
 */
export class SelectionForSendBindingState extends CurrencyPickerState {
  constructor(protected override readonly root: Root) {
    super(root);
    makeObservable(this, { currencies: computed });
  }

  get currencies(): CurrencySelectionItem[] | undefined {
    // Undefined until the currencies are there. `new Set(undefined)` is then just an empty set.
    const closed = this.root.currencyStore.getCryptoCurrencies()?.filter(({ options }) => !options.withdraw);
    return this._toItems(
      (currencies, wallets) =>
        getCurrencyWalletPairsForUserWallets(currencies, wallets).filter(
          ([_, wallet]) => wallet && isEnoughMoneyForSendOrExchange(wallet),
        ),
      new Set(closed?.map(({ code }) => code)),
    );
  }

  /**
   * Returns `undefined` if no cryptocurrency is found for the wallet, so callers have to check the
   * result.
   */
  getDefaultOutCurrency(walletId: string): NetworkEntry | undefined {
    const { currencyStore, walletStore } = this.root;
    const crypto = currencyStore.getCryptoCurrency(walletStore.getWalletById(walletId)?.currency);
    return crypto && getDefaultInOutCurrency(crypto, "out");
  }
}
