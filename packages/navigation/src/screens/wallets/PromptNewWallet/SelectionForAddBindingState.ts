import type { CryptoCurrency, Wallet } from "api";
import { type Disposer, type Either, success } from "common";
import { CurrencyPickerState, type CurrencySelectionItem, type Root, showError } from "core";
import { computed, makeObservable, observableRef, runInAction } from "mobx";
import { showWalletAddedMessage } from "../../../parts";

/** Lists the currencies that the user can add, and adds their wallets. */
export class SelectionForAddBindingState extends CurrencyPickerState {
  private _isSubmitting = false;
  /**
   * The user's fiat currency when the app last tried to load the prices. Until the user changes it, the list is shown
   * even if some prices are missing.
   */
  private _pricedIn?: string = undefined;

  constructor(protected override readonly root: Root) {
    super(root);
    makeObservable<this, "_pricedIn" | "_addable">(this, {
      _pricedIn: observableRef,
      _addable: computed,
      currencies: computed,
    });
  }

  /**
   * `undefined` until the app has tried to load the prices, so that the rows don't jump as prices appear. For users
   * without a wallet, the list doesn't wait for the prices.
   */
  get currencies(): CurrencySelectionItem[] | undefined {
    const { currenciesRateStore, walletStore } = this.root;
    const fiat = this.baseCurrencies.fiatCurrency;
    const addable = this._addable;
    const isDue =
      walletStore.getWallets()?.length === 0 ||
      this._pricedIn === this.baseCurrencies.fiat ||
      addable?.every(({ code }) => currenciesRateStore.getRate(code, fiat?.code ?? ""));
    return fiat && addable && isDue
      ? addable.map((currency) => this.itemConverter.toPricedItem(currency, fiat))
      : undefined;
  }

  override subscribe(): Disposer {
    return this.historyRefresher.subscribe({ doNotRefreshRates: true });
  }

  /**
   * Creates a wallet for the currency, or shows its hidden wallets again. Resolves with the new wallet, if there is
   * one.
   */
  async submit({ cryptoCurrency }: CurrencySelectionItem): Promise<Either<Wallet | undefined> | undefined> {
    if (this._isSubmitting) {
      return undefined;
    }
    const { code } = cryptoCurrency;
    const { walletStore } = this.root;
    this._isSubmitting = true;
    const wallets = walletStore.getWalletsByCode(code);
    const result =
      wallets.length > 0 ? await this._makeVisible(wallets) : await walletStore.createWallet(code);
    this._isSubmitting = false;
    if (result.success) {
      showWalletAddedMessage(this.root, cryptoCurrency);
    } else {
      showError(this.root, result.left);
    }
    return result;
  }

  protected override async _load(): Promise<Either<unknown>[]> {
    const { fiat } = this.baseCurrencies;
    const results = await super._load();
    const prices =
      fiat !== undefined && this._addable && results.every(({ success }) => success)
        ? await this.root.currenciesRateStore.batchRefreshRates(
            this._addable.map(({ code }) => ({ from: code, to: fiat })),
          )
        : results;
    runInAction(() => {
      this._pricedIn = fiat;
    });
    return prices;
  }

  private get _addable(): CryptoCurrency[] | undefined {
    const wallets = this.root.walletStore.getWallets();
    const isVisible = wallets && new Map(wallets.map((wallet) => [wallet.currency, wallet.is_visible]));
    return (
      isVisible &&
      this.root.currencyStore
        .getCryptoCurrencies()
        ?.filter(({ code, options }) => options.addable && !isVisible.get(code))
    );
  }

  private async _makeVisible(wallets: readonly Wallet[]): Promise<Either<undefined>> {
    const results = await Promise.all(
      wallets
        .filter(({ is_visible }) => !is_visible)
        .map(({ id }) => this.root.walletStore.updateWalletVisibility(id, true)),
    );
    return results.find((result) => !result.success) ?? success(undefined);
  }
}
