import type { CryptoCurrency, Wallet } from "api";
import { type Either, success } from "common";
import {
  type CurrencyDescription,
  CurrencyPickerState,
  type CurrencySelectionItem,
  type CurrencyWalletPair,
  type DepositType,
  getCurrencyWalletPairsForAllCurrencies,
  getCurrencyWalletPairsForUserWallets,
  type Root,
  showError,
} from "core";
import { computed, makeObservable, observableRef, runInAction } from "mobx";
import { prepareReceiveParams, type ReceiveParams } from "../../../parts";

/** Lists the currencies that the user can receive or buy, and provides an address for the selected one. */
export class SelectionForReceiveBindingState extends CurrencyPickerState {
  /** The selected currency while its wallet and address are being prepared. */
  private _chosenCode?: string = undefined;

  constructor(protected override readonly root: Root) {
    super(root);
    makeObservable<this, "_chosenCode">(this, {
      _chosenCode: observableRef,
      currencies: computed,
      userCurrencies: computed,
      availableToReceiveCurrencies: computed,
      availableToBuyCurrencies: computed,
    });
  }

  /** Whether the user has no wallets. False until the wallets have been loaded. */
  get hasNoWallets(): boolean {
    return this.root.walletStore.getWallets()?.length === 0;
  }

  get currencies(): CurrencySelectionItem[] | undefined {
    return this._toVisibleItems(isAddable, getCurrencyWalletPairsForAllCurrencies);
  }

  /** The currencies that the user has a visible wallet for. */
  get userCurrencies(): CurrencySelectionItem[] | undefined {
    return this._toVisibleItems(isAddable, getCurrencyWalletPairsForUserWallets);
  }

  /** The currencies that the user has no wallet for. */
  get availableToReceiveCurrencies(): CurrencySelectionItem[] | undefined {
    const own = new Set(this.userCurrencies?.map(({ cryptoCurrency: { code } }) => code));
    return this.currencies?.filter(({ cryptoCurrency: { code } }) => !own.has(code));
  }

  get availableToBuyCurrencies(): CurrencySelectionItem[] | undefined {
    return this._toVisibleItems(
      (currency) => isAddable(currency) && currency.options.deposit_is_active,
      getCurrencyWalletPairsForAllCurrencies,
    );
  }

  /**
   * Returns the parameters for the receive screen of the selected currency, or shows an error message if something
   * fails. Creates the wallet first if there is none, and unhides it if it is hidden.
   */
  async submit(item: CurrencySelectionItem, depositType: DepositType): Promise<ReceiveParams | undefined> {
    if (this._chosenCode !== undefined) {
      return undefined;
    }
    this._setChosenCode(item.cryptoCurrency.code);
    const params = await this._prepare(item, depositType);
    this._setChosenCode(undefined);
    if (!params.success) {
      showError(this.root, params.left);
      return undefined;
    }
    return params.right;
  }

  protected _createWallet({ code }: CurrencyDescription): Promise<Either<Wallet>> {
    return this.root.walletStore.createWallet(code);
  }

  private async _prepare(
    item: CurrencySelectionItem,
    depositType: DepositType,
  ): Promise<Either<ReceiveParams | undefined>> {
    const wallet = await this._createOrShowWallet(item);
    if (!wallet.success) {
      return wallet;
    }
    return wallet.right ? prepareReceiveParams(this.root, wallet.right, depositType) : success(undefined);
  }

  private async _createOrShowWallet({
    walletId,
    cryptoCurrency,
  }: CurrencySelectionItem): Promise<Either<Wallet | undefined>> {
    const { walletStore } = this.root;
    if (walletId === undefined) {
      return this._createWallet(cryptoCurrency);
    }
    const wallet = walletStore.getWalletById(walletId);
    return wallet?.is_visible === false
      ? walletStore.updateWalletVisibility(walletId, true)
      : success(wallet);
  }

  private _toVisibleItems(
    isOffered: (currency: CryptoCurrency) => boolean,
    pair: (currencies: CryptoCurrency[], wallets: Wallet[]) => CurrencyWalletPair[],
  ): CurrencySelectionItem[] | undefined {
    const disabled = this.root.currencyStore
      .getCryptoCurrencies()
      ?.filter(({ code, options }) => !options.incoming || code === this._chosenCode);
    return this._toItems(
      (currencies, wallets) =>
        pair(currencies.filter(isOffered), wallets).filter(([_, wallet]) => wallet?.is_visible ?? true),
      new Set(disabled?.map(({ code }) => code)),
    );
  }

  private _setChosenCode(code: string | undefined): void {
    runInAction(() => {
      this._chosenCode = code;
    });
  }
}

function isAddable({ options }: CryptoCurrency): boolean {
  return options.addable;
}
