import {
  type CurrencyPickerRoot,
  CurrencyPickerState,
  type CurrencySelectionItem,
  getCurrencyWalletPairsForUserWallets,
} from "core";
import { computed, makeObservable } from "mobx";

/** Every wallet of the user, hidden ones as well: they have a history, too. */
export class SelectionForHistoryFilterBindingState extends CurrencyPickerState {
  constructor(root: CurrencyPickerRoot) {
    super(root);
    makeObservable(this, { currencies: computed });
  }

  get currencies(): CurrencySelectionItem[] | undefined {
    return this._toItems(getCurrencyWalletPairsForUserWallets);
  }
}
