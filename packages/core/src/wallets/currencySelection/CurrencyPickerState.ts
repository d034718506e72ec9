import type { CryptoCurrency, Wallet } from "api";
import {
  type CurrencyStoreImpl,
  type Disposer,
  type Either,
  TaskCounter,
  type WalletStoreService,
} from "common";
import { computed, makeObservable } from "mobx";
import { LoadFailureFlag } from "../../errors/LoadFailureFlag";
import { BaseCurrencies, type BaseCurrenciesRoot } from "../BaseCurrencies";
import { CurrencyHistoryRefresher, type CurrencyHistoryRoot } from "./CurrencyHistoryRefresher";
import { type CurrencySelectionItem, CurrencySelectionListConverter } from "./CurrencySelectionListConverter";
import type { CurrencyWalletPair } from "./currencyWalletPairs";

export type CurrencyPickerRoot = BaseCurrenciesRoot &
  CurrencyHistoryRoot & {
    readonly currencyStore: Pick<
      CurrencyStoreImpl,
      "getCryptoCurrencies" | "refreshCryptoCurrencies" | "refreshFiatCurrencies"
    >;
    readonly walletStore: Pick<WalletStoreService, "getWallets" | "refreshWallets">;
  };

/** The common base of the currency pickers. Each subclass decides which currencies and wallets it shows. */
export abstract class CurrencyPickerState {
  protected readonly itemConverter: CurrencySelectionListConverter;
  protected readonly historyRefresher: CurrencyHistoryRefresher;
  protected readonly baseCurrencies: BaseCurrencies;
  readonly loadFailureFlag = new LoadFailureFlag(() => !this.currencies);
  private readonly _loads = new TaskCounter();
  private readonly _manualLoads = new TaskCounter();

  constructor(protected readonly root: CurrencyPickerRoot) {
    this.itemConverter = new CurrencySelectionListConverter(root);
    this.historyRefresher = new CurrencyHistoryRefresher(root);
    this.baseCurrencies = new BaseCurrencies(root);
    makeObservable<this, "_sources">(this, { _sources: computed });
  }

  /** The rows of the picker, including disabled ones. `undefined` until they have been loaded. */
  abstract get currencies(): CurrencySelectionItem[] | undefined;

  readonly getIsLoading = (): boolean => this._loads.isRunning;

  /** Whether to show a loading indicator. Automatic reloads don't need one if the list already has rows. */
  readonly getIsRefreshing = (): boolean =>
    this.getIsLoading() && (this._manualLoads.isRunning || !this.currencies);

  readonly refresh = async (): Promise<void> => {
    this.loadFailureFlag.clear();
    const results = await this._loads.run(() => this._load());
    this.loadFailureFlag.follow(...results);
    this.historyRefresher.setStaleCodes(this.currencies?.map(({ cryptoCurrency: { code } }) => code) ?? []);
  };

  /** Call this when the user reloads the list, for example by pulling it down. */
  readonly manualRefresh = (): Promise<void> => this._manualLoads.run(this.refresh);

  subscribe(): Disposer {
    return this.historyRefresher.subscribe();
  }

  activateRateHistoryLoad(): void {
    this.historyRefresher.activate();
  }

  deactivateRateHistoryLoad(): void {
    this.historyRefresher.deactivate();
  }

  protected _load(): Promise<Either<unknown>[]> {
    const { currencyStore, walletStore } = this.root;
    return Promise.all([
      currencyStore.refreshFiatCurrencies(),
      walletStore.refreshWallets(),
      currencyStore.refreshCryptoCurrencies(),
    ]);
  }

  /** Creates a row for each pair of a currency and a wallet that `choose` returns. */
  protected _toItems(
    choose: (currencies: CryptoCurrency[], wallets: Wallet[]) => readonly CurrencyWalletPair[],
    disabledCodes?: ReadonlySet<string>,
  ): CurrencySelectionItem[] | undefined {
    const sources = this._sources;
    return (
      sources &&
      choose(sources.currencies, sources.wallets).map(([currency, wallet]) =>
        this.itemConverter.toItem(currency, wallet, disabledCodes),
      )
    );
  }

  private get _sources(): { currencies: CryptoCurrency[]; wallets: Wallet[] } | undefined {
    const currencies = this.root.currencyStore.getCryptoCurrencies();
    const wallets = this.root.walletStore.getWallets();
    return this.baseCurrencies.fiat !== undefined && currencies && wallets
      ? { currencies, wallets }
      : undefined;
  }
}
