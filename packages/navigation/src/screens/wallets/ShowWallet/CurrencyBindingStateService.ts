/*
 * Derives what the screen of one wallet shows from the stores of the root, and itself holds little
 * more than the chosen period and the progress of its requests. A refresh fills the stores, and
 * the getters read them on access, so changes reach observers without being copied. The wallet
 * determines the currency, which forms a pair with the user's fiat currency, and the graph is
 * loaded for that pair and the period. The owner has to call refresh once and keep a subscription
 * for as long as the graph should follow later changes.
 */
import {
  type CryptoCurrency,
  type NetworkEntry,
  RateHistoryPeriod,
  type RatePoint,
  type Wallet,
  type WalletAddress,
} from "api";
import {
  type Disposer,
  isEnoughMoneyForSendOrExchange,
  MoneyStatic,
  patchRateHistoryWithLatestRate,
  TaskCounter,
  toFiniteBigNumber,
} from "common";
import {
  BaseCurrencies,
  type CurrencyDescription,
  type DepositType,
  getDefaultAddressInfo,
  getDefaultInOutCurrency,
  LoadFailureFlag,
  type Root,
  showError,
  toCurrencyDescriptionFromCrypto,
} from "core";
import { action, computed, makeObservable, observableRef, reaction } from "mobx";
import { prepareReceiveParams, type ReceiveParams } from "../../../parts";

/** The view model of a single wallet, with its balance, the history of its rate, and the available actions. */
export class CurrencyBindingStateService {
  private readonly _baseCurrencies: BaseCurrencies;
  /**
   * A counter and not a boolean, because loads overlap when the user changes the period quickly.
   */
  private readonly _graphLoads = new TaskCounter();
  private _isPreparingAddress = false;
  private readonly _loadFailureFlag = new LoadFailureFlag(() => !this.crypto);
  /**
   * Separate from the flag above, so that loading the graph for another period doesn't clear a
   * failure to load the wallet or the currencies.
   */
  private readonly _graphLoadFailureFlag = new LoadFailureFlag();

  constructor(
    private readonly root: Root,
    readonly walletId: string,
    public period: RateHistoryPeriod = RateHistoryPeriod.Month,
  ) {
    this._baseCurrencies = new BaseCurrencies(root);
    // The pair is a new array each time it is computed. Comparing its contents keeps a wallet
    // refresh that changes only the balance from looking like a change of currency.
    makeObservable<this, "_pair">(this, {
      period: observableRef,
      _pair: computed({ equals: isSamePair }),
      rateHistory: computed,
      changeGraphPeriod: action,
    });
  }

  get isTimeoutError(): boolean {
    return this._loadFailureFlag.isTimeoutError || this._graphLoadFailureFlag.isTimeoutError;
  }

  /**
   * Considers the wallets and currencies alone. Unlike a timeout, a refused request for the graph
   * isn't reported here.
   */
  get isRefused(): boolean {
    return this._loadFailureFlag.isRefused;
  }

  get isGraphLoading(): boolean {
    return this._graphLoads.isRunning;
  }

  get wallet(): Wallet | undefined {
    return this.root.walletStore.getWalletById(this.walletId);
  }

  get crypto(): CryptoCurrency | undefined {
    return this.root.currencyStore.getCryptoCurrency(this.wallet?.currency);
  }

  get cryptoCurrency(): CurrencyDescription | undefined {
    return this.crypto && toCurrencyDescriptionFromCrypto(this.crypto);
  }

  get baseFiatCurrency(): CurrencyDescription | undefined {
    return this._baseCurrencies.fiatCurrency;
  }

  get baseFiatRate(): string | undefined {
    return this._rate?.rate;
  }

  /**
   * Stays undefined while the rate is missing, so that an unknown value isn't mistaken for zero.
   */
  get baseFiatValue(): string | undefined {
    const { wallet, baseFiatRate: rate } = this;
    return wallet && rate !== undefined ? MoneyStatic.convert(wallet.total, rate) : undefined;
  }

  /** The rates of the selected period, up to now. `undefined` until they have been loaded. */
  get rateHistory(): RatePoint[] | undefined {
    const { _pair: pair, _rate: rate, period } = this;
    const loaded = pair && this.root.currenciesRateHistoryStore.getLatestHistoryRes(pair[0], pair[1], period);
    // A loaded history isn't enough. Without a current rate there is nothing to extend it with,
    // and the result stays undefined.
    return rate && loaded?.success ? patchRateHistoryWithLatestRate(loaded.right, rate, period) : undefined;
  }

  /** The network to receive money on. `undefined` while the currency can't be received. */
  get depositNetwork(): NetworkEntry | undefined {
    return this.crypto && this.receiveEnabled ? getDefaultInOutCurrency(this.crypto, "in") : undefined;
  }

  /**
   * Depends on depositNetwork, so it is undefined while receiving is off, even if the wallet
   * already has addresses.
   */
  get addressInfo(): WalletAddress | undefined {
    const { depositNetwork: entry, wallet } = this;
    return wallet && entry
      ? getDefaultAddressInfo(wallet.addresses, entry.network, entry.default_type, true)
      : undefined;
  }

  /**
   * Suspension of the account doesn't matter for buying and receiving. It only turns off sending
   * and exchanging.
   */
  get buyEnabled(): boolean {
    return this.crypto?.options.deposit_is_active ?? false;
  }

  get receiveEnabled(): boolean {
    return this.crypto?.options.incoming ?? false;
  }

  get sendEnabled(): boolean {
    const { crypto, wallet } = this;
    return Boolean(
      !this._isSuspended &&
        crypto?.options.withdraw &&
        crypto.options.currencies_out.length > 0 &&
        wallet &&
        isEnoughMoneyForSendOrExchange(wallet),
    );
  }

  /**
   * A wallet that isn't loaded counts as a total of 0, and a total that isn't a finite number
   * gives undefined. Both disable the exchange, as does a total of "0", while "0.5" allows it if
   * the other conditions hold.
   */
  get exchangeEnabled(): boolean {
    const { crypto, wallet } = this;
    return Boolean(
      !this._isSuspended && crypto?.options.change && toFiniteBigNumber(wallet?.total ?? "0")?.gt(0),
    );
  }

  /**
   * Only stores the choice. The reaction made by subscribe starts the request, so without a
   * subscription no rates are loaded for the new period.
   */
  changeGraphPeriod(period: RateHistoryPeriod): void {
    this.period = period;
  }

  /** Loads the graph again when the period or the currencies change. Call `refresh` to load it for the first time. */
  subscribe(): Disposer {
    // The first function returns a new array on each run, so each run triggers a load. It runs
    // again only when the period or the contents of the pair change, which is why the comparison
    // in isSamePair matters here.
    return reaction(
      () => [this._pair, this.period] as const,
      () => void this._refreshGraphData(),
    );
  }

  readonly refresh = async (): Promise<void> => {
    const { currencyStore, walletStore } = this.root;
    this._loadFailureFlag.clear();
    // Starts alongside the other requests to save time. If the wallet isn't known yet, there is no
    // pair and this ends at once. The subscription then loads the graph as soon as the wallet and
    // the fiat currency appear.
    const graph = this._refreshGraphData();
    this._loadFailureFlag.follow(
      ...(await Promise.all([
        walletStore.refreshWallets(),
        currencyStore.refreshFiatCurrencies(),
        currencyStore.refreshCryptoCurrencies(),
      ])),
    );
    await graph;
  };

  /**
   * Returns the parameters for the receive screen. Creates an address first if there is none, and shows a message if
   * that fails.
   */
  async prepareReceiveParams(depositType: DepositType): Promise<ReceiveParams | undefined> {
    const { wallet } = this;
    // A second press while an address is being prepared gets undefined without a message, so it
    // can't start another creation.
    if (!wallet || this._isPreparingAddress) {
      return undefined;
    }
    this._isPreparingAddress = true;
    const params = await prepareReceiveParams(this.root, wallet, depositType);
    this._isPreparingAddress = false;
    if (!params.success) {
      showError(this.root, params.left);
      return undefined;
    }
    return params.right;
  }

  private get _isSuspended(): boolean {
    return this.root.accountStore.account?.settings.is_suspended ?? false;
  }

  private get _pair(): readonly [crypto: string, fiat: string] | undefined {
    const crypto = this.wallet?.currency;
    const { fiat } = this._baseCurrencies;
    return crypto !== undefined && fiat !== undefined ? [crypto, fiat] : undefined;
  }

  private get _rate() {
    return this.wallet && this._baseCurrencies.getRateInFiat(this.wallet.currency);
  }

  private async _refreshGraphData(): Promise<void> {
    // Reads both before the first await, so that a request keeps its own period if the user picks
    // another one meanwhile.
    const { _pair: pair, period } = this;
    if (!pair) {
      return;
    }
    this._graphLoadFailureFlag.clear();
    const results = await this._graphLoads.run(() =>
      Promise.all([
        this.root.currenciesRateHistoryStore.refreshLatestHistoryRes(...pair, period),
        this.root.currenciesRateStore.refreshRate(...pair),
      ]),
    );
    this._graphLoadFailureFlag.follow(...results);
  }
}

/**
 * Two missing pairs are equal, and a missing pair differs from a present one. For example, two
 * separate arrays of "TON" and "USD" both give "TON,USD" and count as the same.
 */
function isSamePair(a: readonly string[] | undefined, b: readonly string[] | undefined): boolean {
  return a?.join() === b?.join();
}
