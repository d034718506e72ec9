import { isEnoughMoneyForSendOrExchange } from "common";
import {
  CurrencyPickerState,
  type CurrencySelectionItem,
  type CurrencyWalletPair,
  getCurrencyWalletPairsForAllCurrencies,
  getCurrencyWalletPairsForUserWallets,
  type Root,
} from "core";
import { computed, makeObservable } from "mobx";

/** Offers the user's wallets that contain money, including hidden ones, as the source of an exchange. */
export class SourcesForExchangeBindingState extends CurrencyPickerState {
  constructor(protected override readonly root: Root) {
    super(root);
    makeObservable(this, { currencies: computed, exchangeable: computed });
  }

  get currencies(): CurrencySelectionItem[] | undefined {
    return this._toItems((currencies, wallets) =>
      getCurrencyWalletPairsForUserWallets(currencies, wallets).filter(hasMoney),
    );
  }

  /** Only the wallets whose currency can be exchanged at the moment. */
  get exchangeable(): CurrencySelectionItem[] | undefined {
    return this.currencies?.filter(
      ({ cryptoCurrency: { code } }) => this.root.currencyStore.getCryptoCurrency(code)?.options.change,
    );
  }
}

/** Offers the user's wallets, and all currencies that they have no wallet for, as the target of an exchange. */
export class TargetsForExchangeBindingState extends CurrencyPickerState {
  constructor(root: Root) {
    super(root);
    makeObservable(this, { currencies: computed });
  }

  get currencies(): CurrencySelectionItem[] | undefined {
    return this._toItems(getCurrencyWalletPairsForAllCurrencies);
  }
}

function hasMoney([_, wallet]: CurrencyWalletPair): boolean {
  return wallet !== undefined && isEnoughMoneyForSendOrExchange(wallet);
}
