import type { CryptoCurrency } from "api";
import type { Disposer } from "common";
import { type CurrencySelectionItem, DepositType, toCurrencyDescriptionFromFiat } from "core";
import { makeObservable, override } from "mobx";
import { SelectionForReceiveBindingState } from "../PromptCryptoToReceive/SelectionForReceiveBindingState";

/** The currencies that can be bought by card, with their prices. */
export class SelectionForBuyCryptoBindingState extends SelectionForReceiveBindingState {
  constructor(root: ConstructorParameters<typeof SelectionForReceiveBindingState>[0]) {
    super(root);
    makeObservable(this, { currencies: override });
  }

  override get currencies(): CurrencySelectionItem[] | undefined {
    const fiat = this.root.currencyStore.getFiatCurrency(this.baseCurrencies.fiat);
    return (
      fiat &&
      this._buyable?.map((currency) =>
        this.itemConverter.toPricedItem(currency, toCurrencyDescriptionFromFiat(fiat)),
      )
    );
  }

  override subscribe(): Disposer {
    this.activateRateHistoryLoad();
    return super.subscribe();
  }

  /** Into the first wallet of the currency, which is made or shown again if need be. */
  async buy(item: CurrencySelectionItem) {
    const { flashMessage, translation, walletStore } = this.root;
    const { code, name } = item.cryptoCurrency;
    const [wallet] = walletStore.getWalletsByCode(code);
    const params = await this.submit({ ...item, walletId: wallet?.id }, DepositType.Buy);
    if (!wallet && params) {
      flashMessage.showMessage({
        title: translation.templates["wallet.added"]({ currency: name }),
        variant: "success",
      });
    }
    return params;
  }

  private get _buyable(): CryptoCurrency[] | undefined {
    return this.root.currencyStore.getCryptoCurrencies()?.filter(({ options }) => options.deposit_is_active);
  }
}
