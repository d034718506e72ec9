import type { CryptoCurrency, NetworkEntry, Wallet, WalletAddress } from "api";
import { parseTimeOrZero, TaskCounter } from "common";
import { getDefaultInOutCurrency, isNetworkShown, LoadFailureFlag, type Root } from "core";
import { action, computed, makeObservable, observableRef } from "mobx";

/** The addresses of a wallet on one network. */
export class ReceiveCryptoAddressesBindingState {
  private _walletId: string;
  private _network: string;
  private readonly _loads = new TaskCounter();
  readonly loadFailureFlag = new LoadFailureFlag(() => !this.addresses);

  constructor(
    private readonly root: Root,
    walletId: string,
    network: string,
  ) {
    this._walletId = walletId;
    this._network = network;
    makeObservable<this, "_walletId" | "_network">(this, {
      _walletId: observableRef,
      _network: observableRef,
      addresses: computed,
      setAddressParams: action,
    });
  }

  /**
   * Newest first. `undefined` until the wallet has been loaded. Addresses without a network only belong to the default
   * one, because money that is sent there on another network could be lost.
   */
  get addresses(): WalletAddress[] | undefined {
    const { _network: wanted, defaultEntry } = this;
    const isDefault = defaultEntry === undefined || defaultEntry.network === wanted;
    return this._wallet?.addresses
      .filter(({ network }) => network === wanted || (isDefault && network === ""))
      .sort((a, b) => parseTimeOrZero(b.created_at) - parseTimeOrZero(a.created_at));
  }

  get crypto(): CryptoCurrency | undefined {
    return this.root.currencyStore.getCryptoCurrency(this._wallet?.currency);
  }

  get availableNetworks(): readonly NetworkEntry[] {
    return this.crypto?.options.currencies_in ?? [];
  }

  get defaultEntry(): NetworkEntry | undefined {
    return this.crypto && getDefaultInOutCurrency(this.crypto, "in");
  }

  get showNetwork(): boolean {
    return this.crypto !== undefined && isNetworkShown(this.crypto, "in");
  }

  readonly getIsLoading = (): boolean => this._loads.isRunning;

  setAddressParams(walletId: string, network: string): void {
    this._walletId = walletId;
    this._network = network;
  }

  readonly refresh = async (): Promise<void> => {
    this.loadFailureFlag.clear();
    await this._loads.run(async () => {
      const results = await Promise.all([
        this.root.walletStore.refreshWallets(),
        this.root.currencyStore.refreshCryptoCurrencies(),
      ]);
      this.loadFailureFlag.follow(...results);
    });
  };

  private get _wallet(): Wallet | undefined {
    return this.root.walletStore.getWalletById(this._walletId);
  }
}
