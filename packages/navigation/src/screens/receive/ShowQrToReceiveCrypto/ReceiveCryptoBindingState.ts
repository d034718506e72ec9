import type { CryptoCurrency, NetworkEntry, Wallet, WalletAddress } from "api";
import {
  type CurrencyDescription,
  findNetworkEntry,
  isNetworkChangePossible,
  isNetworkShown,
  isOnNetwork,
  LoadFailureFlag,
  type Root,
  type RouteParams,
  showError,
  toCurrencyDescriptionFromCrypto,
} from "core";
import { action, actionBound, computed, makeObservable, observableRef, runInAction } from "mobx";

type RouteParamsOfScreen = RouteParams<"SHOW_QR_TO_RECEIVE_CRYPTO_ROUTE">;
type Params = Pick<RouteParamsOfScreen, "walletId" | "address" | "addressNetwork" | "addressCurrency">;

/** One address of a wallet, with its network and the user's comment. */
export class ReceiveCryptoBindingState {
  isUpdating = false;
  /** A comment that the user has typed but not saved, with the address that it belongs to. */
  comment?: { address: string; text: string } = undefined;
  private _params: Params;
  readonly loadFailureFlag = new LoadFailureFlag(() => !this.addressInfo || !this.networkEntry);

  constructor(
    private readonly root: Root,
    params: Params,
  ) {
    this._params = params;
    makeObservable<this, "_params">(this, {
      isUpdating: observableRef,
      comment: observableRef,
      _params: observableRef,
      wallet: computed,
      crypto: computed,
      cryptoCurrency: computed,
      addressInfo: computed,
      networkEntry: computed,
      setAddressParams: action,
      setDescription: actionBound,
    });
  }

  get wallet(): Wallet | undefined {
    return this.root.walletStore.getWalletById(this._params.walletId);
  }

  get crypto(): CryptoCurrency | undefined {
    return this.root.currencyStore.getCryptoCurrency(this.wallet?.currency);
  }

  get cryptoCurrency(): CurrencyDescription | undefined {
    return this.crypto && toCurrencyDescriptionFromCrypto(this.crypto);
  }

  /**
   * The details of the address in the route. `undefined` if the wallet doesn't have this address on this network, so
   * that the app never shows an address that isn't the user's.
   */
  get addressInfo(): WalletAddress | undefined {
    const { address, addressNetwork } = this._params;
    return this.wallet?.addresses.find((own) => own.address === address && isOnNetwork(own, addressNetwork));
  }

  get networkEntry(): NetworkEntry | undefined {
    return findNetworkEntry(this.crypto, "in", this._params);
  }

  get networkShown(): boolean {
    return this.crypto !== undefined && isNetworkShown(this.crypto, "in");
  }

  get networkChangeEnabled(): boolean {
    return this.crypto !== undefined && isNetworkChangePossible(this.crypto, "in");
  }

  /**
   * Whether to show a `ReceiveWarning` above the address. Always `true` for Bitcoin. For other currencies, this depends
   * on the server's `show_network` option.
   */
  get isWarningDue(): boolean {
    return Boolean(this.crypto?.options.show_network) || this.wallet?.currency === "BTC";
  }

  get isBitcoinDefaultNetwork(): boolean {
    return (
      this.wallet?.currency === "BTC" && this.networkEntry?.network === this.crypto?.options.default_network
    );
  }

  get description(): string {
    const { _params: params, addressInfo, comment } = this;
    return comment?.address === params.address ? comment.text : (addressInfo?.description ?? "");
  }

  setAddressParams(params: Params): void {
    this._params = params;
  }

  setDescription(text: string): void {
    this.comment = { address: this._params.address, text };
  }

  readonly refresh = async (): Promise<void> => {
    const { currenciesRateStore, currencyStore, walletStore } = this.root;
    this.loadFailureFlag.clear();
    const results = await Promise.all([
      walletStore.refreshWallets(),
      currencyStore.refreshCryptoCurrencies(),
      currencyStore.refreshFiatCurrencies(),
    ]);
    const rate =
      this.wallet && this._baseFiat !== undefined
        ? [await currenciesRateStore.refreshRate(this.wallet.currency, this._baseFiat)]
        : [];
    this.loadFailureFlag.follow(...results, ...rate);
  };

  /** Saves the user's comment on the address, and tells them the result. */
  readonly updateDescription = async (): Promise<void> => {
    if (this.isUpdating) {
      return;
    }
    runInAction(() => {
      this.isUpdating = true;
    });
    const { flashMessage, walletStore } = this.root;
    const { walletId, address } = this._params;
    const { comment } = this;
    const saved = await walletStore.updateAddress(walletId, address, this.description);
    runInAction(() => {
      this.isUpdating = false;
      // Keep the comment if the user has edited it in the meantime.
      if (saved.success && this.comment === comment) {
        this.comment = undefined;
      }
    });
    if (saved.success) {
      flashMessage.showMessage({ title: "receiveCryptoScreen.successAddComment", variant: "success" });
    } else {
      showError(this.root, saved.left);
    }
  };

  private get _baseFiat(): string | undefined {
    return this.root.accountStore.account?.base_fiat;
  }
}
