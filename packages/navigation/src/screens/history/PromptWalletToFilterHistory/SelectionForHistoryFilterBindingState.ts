import {
  type CurrencyPickerRoot,
  CurrencyPickerState,
  type CurrencySelectionItem,
  getCurrencyWalletPairsForUserWallets,
} from "core";
import { computed, makeObservable } from "mobx";

/** Offers all of the user's wallets, including hidden ones, because these have a history, too. */
export class SelectionForHistoryFilterBindingState extends CurrencyPickerState {
  constructor(root: CurrencyPickerRoot) {
    super(root);
    makeObservable(this, { currencies: computed });
  }

  get currencies(): CurrencySelectionItem[] | undefined {
    return this._toItems(getCurrencyWalletPairsForUserWallets);
  }
}
