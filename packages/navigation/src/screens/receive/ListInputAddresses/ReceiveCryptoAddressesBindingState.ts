/*
 * Derives the address list and the network choices from the shared wallet and currency stores, for
 * the wallet and network that it is currently set to. `refresh` makes the stores load again, and
 * the getters then follow from what the stores hold. One instance serves several networks in turn,
 * through `setAddressParams`.
 */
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

  /** Newest first. `undefined` until the wallet and its currency have been loaded. */
  get addresses(): WalletAddress[] | undefined {
    const { _wallet: wallet, crypto } = this;
    // An empty array means that the wallet and its currency are known and there is no address on
    // this network, which is when `useDepositAddresses` creates one. `filter` makes a new array,
    // so `sort` doesn't reorder the one in the store. A time that parses to 0 comes last.
    return wallet && crypto
      ? wallet.addresses
          .filter(({ network }) => network === this._network)
          .sort((a, b) => parseTimeOrZero(b.created_at) - parseTimeOrZero(a.created_at))
      : undefined;
  }

  get crypto(): CryptoCurrency | undefined {
    return this.root.currencyStore.getCryptoCurrency(this._wallet?.currency);
  }

  /**
   * Empty until the currency is known, so checks for more than one network fail until then.
   */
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

  /**
   * Sets both in one action, so that observers never see the new wallet with the old network.
   */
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
