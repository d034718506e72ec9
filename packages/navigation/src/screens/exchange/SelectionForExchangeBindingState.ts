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

/** What can be given away: the user's wallets with something in them, hidden ones as well. */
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

  /** Those whose currency can be exchanged now. */
  get exchangeable(): CurrencySelectionItem[] | undefined {
    return this.currencies?.filter(
      ({ cryptoCurrency: { code } }) => this.root.currencyStore.getCryptoCurrency(code)?.options.change,
    );
  }
}

/** What can be received for it: every currency, in the user's own wallet where he has one. */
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
