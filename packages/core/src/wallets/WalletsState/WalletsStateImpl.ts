import { type JsonRpcResult, RateHistoryPeriod, type Wallet } from "api";
import BigNumber from "bignumber.js";
import {
  batchDisposers,
  CoalescingReloader,
  type CurrenciesRateHistoryStoreImpl,
  type CurrenciesRateStoreService,
  type CurrencyStoreImpl,
  type Disposer,
  type Either,
  executeWithPostpone,
  type FlashMessageImpl,
  type LastTransactionStoreService,
  type LoadOptions,
  retryUntilLoaded,
  TaskCounter,
  toISODateString,
  WALLET_BALANCE_UPDATE,
  WALLET_CREATE,
  WALLET_VISIBILITY_CHANGE,
  type WalletStoreService,
  type WalletsBalanceHistoryStoreImpl,
  walletsByCurrencyPopularitySorter,
} from "common";
import { compareShallow, computed, makeObservable, observableRef, runInAction } from "mobx";
import type { AccountStoreService } from "../../account";
import { LoadFailureFlag } from "../../errors/LoadFailureFlag";
import type { LegacyLocalizationImpl } from "../../localization";
import type { JsonKeyValueStoreImpl } from "../../storage";
import { BaseCurrencies, type BaseCurrenciesRoot } from "../BaseCurrencies";
import { type CurrencyDescription, toCurrencyDescriptionFromCrypto } from "../currencyDescriptions";
import type { AggregationItem } from "../transactions";
import { type CurrencyListItemData, WalletRow } from "./WalletRow";

export type WalletsFilterOption = "unset" | "all" | "positive_funds";

/** The data of the card that shows the total balance. */
export interface WalletSlideData {
  /**
   * The total in the user's fiat currency. `undefined` if none of their coins has a known price, because a total of 0
   * would look as if they had no money.
   */
  readonly fiatValue?: string;
  /** The total in the user's main coin. `undefined` if none of their coins can be converted to it. */
  readonly cryptoValue?: string;
  getCryptoCurrency(): CurrencyDescription | undefined;
  getFiatCurrency(): CurrencyDescription | undefined;
  getBalanceHistory(): JsonRpcResult<"wallets.balance_history">["items"] | undefined;
  getLastTransaction(): AggregationItem | null | undefined;
}

const FILTER_KEY = "filterOption";

/** The wallet list of the home screen and the totals above it, calculated from the data in the stores. */
export class WalletsStateImpl {
  private _walletsFilterOption: WalletsFilterOption = "unset";
  private readonly _loads = new TaskCounter();
  private readonly _manualLoads = new TaskCounter();
  private _backgroundRefresh?: { load(): void; readonly stop: Disposer };
  private _stopRepeating?: Disposer;
  private readonly _repeater = new CoalescingReloader(() => this._backgroundRefresh?.load());
  private readonly _loadFailureFlag = new LoadFailureFlag();
  /**
   * Reports timeouts and rejected calls that leave the user without a wallet list. `_loadFailureFlag` only reports
   * timeouts, but does so even if there is a list.
   */
  private readonly _emptyFlag = new LoadFailureFlag(() => true);
  private readonly _baseCurrencies: BaseCurrencies;
  private readonly _rows = new WeakMap<Wallet, WalletRow>();

  constructor(
    private readonly root: BaseCurrenciesRoot & {
      readonly accountStore: Pick<AccountStoreService, "account" | "state">;
      readonly currencyStore: Pick<
        CurrencyStoreImpl,
        "getCryptoCurrencies" | "getCryptoCurrency" | "refreshCryptoCurrencies" | "refreshFiatCurrencies"
      >;
      readonly currenciesRateStore: Pick<CurrenciesRateStoreService, "batchRefreshRates" | "isRateKnown">;
      readonly currenciesRateHistoryStore: Pick<
        CurrenciesRateHistoryStoreImpl,
        "refreshLatestHistoryBatched"
      >;
      readonly flashMessage: Pick<FlashMessageImpl, "showMessage">;
      readonly jsonKeyValueStore: Pick<JsonKeyValueStoreImpl, "get" | "set">;
      readonly lastTransactionStore: LastTransactionStoreService<AggregationItem>;
      readonly time: { now(): number };
      readonly translation: Pick<LegacyLocalizationImpl, "templates">;
      readonly walletStore: Pick<
        WalletStoreService,
        "events" | "getWallets" | "getWalletById" | "refreshWallets" | "updateWalletVisibility"
      >;
      readonly walletsBalanceHistoryStore: Pick<
        WalletsBalanceHistoryStoreImpl,
        "getHistory" | "refreshHistory"
      >;
    },
  ) {
    this._baseCurrencies = new BaseCurrencies(root);
    makeObservable<
      this,
      | "_walletsFilterOption"
      | "_currencyPositions"
      | "_visibleRows"
      | "_walletCurrencies"
      | "_isAllLoaded"
      | "_totalInFiat"
      | "_totalInCrypto"
      | "_balanceHistory"
      | "_walletSlideData"
    >(this, {
      _walletsFilterOption: observableRef,
      _currencyPositions: computed,
      _visibleRows: computed,
      _walletCurrencies: computed({ equals: compareShallow }),
      _isAllLoaded: computed,
      _totalInFiat: computed,
      _totalInCrypto: computed,
      _balanceHistory: computed,
      _walletSlideData: computed,
      isWalletsFilterAvailable: computed,
    });
  }

  /**
   * `undefined` until the rates of all the user's coins have been loaded. If the server has no rate for a coin, the
   * total doesn't include that coin.
   */
  readonly getTotal = (): WalletSlideData | undefined => this._walletSlideData;

  /**
   * Returns the wallets to show. Leaves out empty ones if the user has chosen to hide them, unless all wallets are
   * empty.
   */
  readonly getWallets = (): CurrencyListItemData[] | undefined =>
    this._walletsFilterOption === "positive_funds" && this.isWalletsFilterAvailable
      ? this._visibleRows?.filter(hasFunds)
      : this._visibleRows;

  readonly getLastTransaction = (): AggregationItem | null | undefined =>
    this.root.lastTransactionStore.getLastTransaction();

  readonly getIsLoading = (): boolean => this._loads.isRunning;

  readonly getIsManualRefresh = (): boolean => this._manualLoads.isRunning;

  get isTimeoutError(): boolean {
    return this._loadFailureFlag.isTimeoutError || this._emptyFlag.isTimeoutError;
  }

  get isRefused(): boolean {
    return this._emptyFlag.isRefused;
  }

  get isWalletsFilterAvailable(): boolean {
    return this._visibleRows?.some(hasFunds) ?? false;
  }

  get walletsFilterOption(): WalletsFilterOption {
    return this._walletsFilterOption;
  }

  set walletsFilterOption(option: WalletsFilterOption) {
    runInAction(() => {
      this._walletsFilterOption = option;
    });
    void this.root.jsonKeyValueStore.set(FILTER_KEY, option);
  }

  /** Loads everything that the list shows. A no-op until the account has been loaded. */
  readonly refresh = async (options: LoadOptions = {}): Promise<void> => {
    const account = this.root.accountStore.state?.result;
    if (!account) {
      return;
    }
    runInAction(() => {
      this._loadFailureFlag.clear();
      this._emptyFlag.clear();
    });
    await this._loads.run(async () => {
      const results = await this._repeater.run(async () => {
        await this._readFilterOption(options);
        return executeWithPostpone(
          (loadOptions, publishNow) =>
            this._load(account.base_crypto, account.base_fiat, loadOptions, publishNow),
          options,
        );
      });
      if (!this.getWallets()) {
        this._emptyFlag.follow(...results);
      }
    });
  };

  /**
   * Loads the list, and retries until the prices have been loaded, too. Doesn't retry if the wallets themselves
   * couldn't be loaded. In that case, the app asks the user to try again, or loads the list after it has reconnected.
   * Each call stops the retries of the previous one.
   */
  readonly refreshUntilLoaded = (signal: AbortSignal): Disposer => {
    this._stopRepeating?.();
    this._stopRepeating = retryUntilLoaded(async () => {
      await this.refresh({ signal });
      return !this.getWallets() || this.getTotal() !== undefined;
    });
    return this._stopRepeating;
  };

  /** Call this when the user reloads the list, for example by pulling it down. */
  readonly manualRefresh = (options?: LoadOptions): Promise<void> =>
    this._manualLoads.run(() => this.refresh(options));

  readonly hideWallet = async (id: string): Promise<void> => {
    const { currencyStore, flashMessage, translation, walletStore } = this.root;
    const wallet = walletStore.getWalletById(id);
    if (!wallet) {
      return;
    }
    const hidden = await walletStore.updateWalletVisibility(id, false);
    if (hidden.success) {
      const currency = currencyStore.getCryptoCurrency(wallet.currency)?.name;
      flashMessage.showMessage({
        title: translation.templates["Wallet.hidden.text"]({ currency }),
        variant: "success",
      });
    }
    await this.refresh();
  };

  /** Keeps the list up to date until `deactivateBackgroundRefresh` is called. */
  activateBackgroundRefresh(): void {
    this._backgroundRefresh?.stop();
    const { events } = this.root.walletStore;
    const controller = new AbortController();
    const refresh = () => this._repeater.repeat();
    this.root.lastTransactionStore.activateTransactionsUpdate();
    this._backgroundRefresh = {
      load: () => this.refreshUntilLoaded(controller.signal),
      stop: batchDisposers(
        events.listen(WALLET_CREATE, refresh),
        events.listen(WALLET_BALANCE_UPDATE, refresh),
        events.listen(WALLET_VISIBILITY_CHANGE, (wallet) => {
          if (wallet.is_visible) {
            refresh();
          }
        }),
        () => {
          controller.abort();
          this._stopRepeating?.();
        },
      ),
    };
  }

  deactivateBackgroundRefresh(): void {
    this.root.lastTransactionStore.deactivateTransactionsUpdate();
    this._backgroundRefresh?.stop();
    this._backgroundRefresh = undefined;
  }

  private async _readFilterOption(options: LoadOptions): Promise<void> {
    if (this._walletsFilterOption !== "unset") {
      return;
    }
    const stored = await this.root.jsonKeyValueStore.get(FILTER_KEY, options);
    // The setter also stores the value. Don't use it if the stored choice couldn't be read, or if the user has chosen in
    // the meantime.
    if (stored.success && this._walletsFilterOption === "unset") {
      this.walletsFilterOption = stored.right === "positive_funds" ? "positive_funds" : "all";
    }
  }

  private async _load(
    baseCrypto: string,
    baseFiat: string,
    options: LoadOptions,
    publishNow: () => void,
  ): Promise<Either<unknown>[]> {
    const { root } = this;
    // Start loading the wallets immediately. Waiting for the other requests first would delay the first wallet.
    const loadingWallets = root.walletStore.refreshWallets(options);
    const settings = await Promise.all([
      root.currencyStore.refreshCryptoCurrencies(options),
      root.currencyStore.refreshFiatCurrencies(options),
      root.walletsBalanceHistoryStore.refreshHistory(options),
    ]);
    // Follow these results separately, although the next call overrides them. If one of them is a timeout, the app then
    // offers to try again even if the wallets load.
    this._loadFailureFlag.follow(...settings);
    const wallets = await loadingWallets;
    this._loadFailureFlag.follow(wallets);
    if (!wallets.success) {
      return [wallets];
    }
    if (!this.getWallets()) {
      publishNow();
    }
    const ids = new Set(wallets.right.map(({ id }) => id));
    const codes = new Set(wallets.right.map(({ currency }) => currency));
    const pairs = [baseCrypto, baseFiat].flatMap((to) => Array.from(codes, (from) => ({ from, to })));
    await Promise.all([
      root.lastTransactionStore.refreshLastTransaction(ids, options),
      root.currenciesRateStore.batchRefreshRates(pairs, options),
      root.currenciesRateHistoryStore.refreshLatestHistoryBatched(
        codes,
        baseFiat,
        RateHistoryPeriod.Month,
        options,
      ),
    ]);
    return settings;
  }

  private get _currencyPositions(): Record<string, number> | undefined {
    const currencies = this.root.currencyStore.getCryptoCurrencies();
    return currencies && Object.fromEntries(currencies.map(({ code }, position) => [code, position]));
  }

  private get _visibleRows(): WalletRow[] | undefined {
    const positions = this._currencyPositions;
    return (
      positions &&
      this.root.walletStore
        .getWallets()
        ?.filter(({ is_visible }) => is_visible)
        .sort((a, b) => walletsByCurrencyPopularitySorter(a, b, positions))
        .map((wallet) => this._getRow(wallet))
    );
  }

  private _getRow(wallet: Wallet): WalletRow {
    let row = this._rows.get(wallet);
    if (!row) {
      row = new WalletRow(this.root, this._baseCurrencies, wallet);
      this._rows.set(wallet, row);
    }
    return row;
  }

  /** The currencies of all wallets, including hidden ones. */
  private get _walletCurrencies(): string[] | undefined {
    const wallets = this.root.walletStore.getWallets();
    return wallets && [...new Set(wallets.map(({ currency }) => currency))];
  }

  private get _isAllLoaded(): boolean {
    const { crypto, fiat } = this._baseCurrencies;
    const { currenciesRateStore, currencyStore } = this.root;
    if (crypto === undefined || fiat === undefined) {
      return false;
    }
    if (!currencyStore.getCryptoCurrencies() || !this._baseCurrencies.fiatCurrency) {
      return false;
    }
    const isLoaded = (code: string) =>
      currenciesRateStore.isRateKnown(code, crypto) && currenciesRateStore.isRateKnown(code, fiat);
    return this._walletCurrencies?.every(isLoaded) ?? false;
  }

  private get _fundedRows(): WalletRow[] {
    return this._visibleRows?.filter(hasFunds) ?? [];
  }

  private get _totalInFiat(): string | undefined {
    return this._isAllLoaded ? sum(this._fundedRows.map((row) => row.getFiatValue())) : undefined;
  }

  private get _totalInCrypto(): string | undefined {
    return this._isAllLoaded ? sum(this._fundedRows.map((row) => row.getBaseCryptoValue())) : undefined;
  }

  /** The last entry is the current value of the wallets. */
  private get _balanceHistory(): JsonRpcResult<"wallets.balance_history">["items"] | undefined {
    const history = this.root.walletsBalanceHistoryStore.getHistory();
    const amount = this._totalInFiat;
    return history && amount !== undefined
      ? [...history.items, { amount: Number(amount), timestamp: toISODateString(this.root.time.now()) }]
      : undefined;
  }

  private get _walletSlideData(): WalletSlideData | undefined {
    const { currencyStore } = this.root;
    if (!this._isAllLoaded) {
      return undefined;
    }
    return {
      fiatValue: this._totalInFiat,
      cryptoValue: this._totalInCrypto,
      getCryptoCurrency: () => {
        const currency = currencyStore.getCryptoCurrency(this._baseCurrencies.crypto);
        return currency && toCurrencyDescriptionFromCrypto(currency);
      },
      getFiatCurrency: () => this._baseCurrencies.fiatCurrency,
      getBalanceHistory: () => this._balanceHistory,
      getLastTransaction: this.getLastTransaction,
    };
  }
}

function hasFunds({ cryptoValue }: CurrencyListItemData): boolean {
  // Compare numbers, because the server may write zero as "0.00000000".
  return Number(cryptoValue) !== 0;
}

/** Adds up the known amounts. Returns `undefined` if there are amounts but none of them is known. */
function sum(amounts: (string | undefined)[]): string | undefined {
  const known = amounts.filter((amount) => amount !== undefined);
  return known.length > 0 || amounts.length === 0
    ? known.reduce((total, amount) => total.plus(amount), new BigNumber(0)).toFixed()
    : undefined;
}
