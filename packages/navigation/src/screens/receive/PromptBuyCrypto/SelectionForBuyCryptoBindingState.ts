import type { CryptoCurrency, Wallet } from "api";
import type { Disposer, Either } from "common";
import { type CurrencyDescription, type CurrencySelectionItem, DepositType } from "core";
import { makeObservable, override } from "mobx";
import { type ReceiveParams, showWalletAddedMessage } from "../../../parts";
import { SelectionForReceiveBindingState } from "../PromptCryptoToReceive/SelectionForReceiveBindingState";

/** The currencies that can be bought by card, with their prices. */
export class SelectionForBuyCryptoBindingState extends SelectionForReceiveBindingState {
  constructor(root: ConstructorParameters<typeof SelectionForReceiveBindingState>[0]) {
    super(root);
    makeObservable(this, { currencies: override });
  }

  override get currencies(): CurrencySelectionItem[] | undefined {
    const fiat = this.baseCurrencies.fiatCurrency;
    return fiat && this._buyable?.map((currency) => this.itemConverter.toPricedItem(currency, fiat));
  }

  override subscribe(): Disposer {
    this.activateRateHistoryLoad();
    return super.subscribe();
  }

  /**
   * Prepares a purchase for the user's first wallet in this currency. Creates the wallet if there is none, and unhides
   * it if it is hidden.
   */
  buy(item: CurrencySelectionItem): Promise<ReceiveParams | undefined> {
    const [wallet] = this.root.walletStore.getWalletsByCode(item.cryptoCurrency.code);
    return this.submit({ ...item, walletId: wallet?.id }, DepositType.Buy);
  }

  protected override async _createWallet(currency: CurrencyDescription): Promise<Either<Wallet>> {
    const wallet = await super._createWallet(currency);
    if (wallet.success) {
      showWalletAddedMessage(this.root, currency);
    }
    return wallet;
  }

  private get _buyable(): CryptoCurrency[] | undefined {
    return this.root.currencyStore.getCryptoCurrencies()?.filter(({ options }) => options.deposit_is_active);
  }
}
