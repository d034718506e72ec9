import type { CryptoCurrency, Wallet } from "api";
import {
  type Disposer,
  formatCryptoValue,
  getMaxAmountForExchange,
  isEnoughMoneyForSendOrExchange,
  isRecord,
  MoneyStatic,
  maxAmountRestrictedByLimit,
  readPositiveDecimal,
  TaskCounter,
  toFiniteBigNumber,
  walletsByCurrencyPopularitySorter,
} from "common";
import { type ExchangeQuote, LoadFailureFlag, type Root, type RouteParams, WalletLimitHelper } from "core";
import {
  action,
  actionBound,
  compareShallow,
  computed,
  makeObservable,
  observableRef,
  reaction,
  runInAction,
} from "mobx";
import type { QuoteRequest } from "../requestQuote";
import { CurrencyPrices } from "./CurrencyPrices";
import { ExchangeQuotes } from "./ExchangeQuotes";

export type ExchangeParams = RouteParams<"PROMPT_EXCHANGE_RECEIPT_ROUTE">;

export enum ValueKind {
  From,
  To,
}

/** Milliseconds to wait for the user to stop typing before a quote is requested. */
const PAUSE = { [ValueKind.From]: 300, [ValueKind.To]: 1200 };

/**
 * How old a quote may be when the user submits the form, in milliseconds. If it is older, they get a new one to
 * confirm, because quotes are only valid for a minute.
 */
const MAX_QUOTE_AGE = 15_000;

/**
 * The view model of the exchange form. The user types one of the two amounts. The form immediately calculates the other
 * amount from the latest rate, and corrects it when the server's quote arrives.
 */
export class ExchangeFormBindingState {
  isSubmitted = false;
  private _params: ExchangeParams;
  private _hasRateFailed = false;
  private _timer?: ReturnType<typeof setTimeout>;
  private _isOpen = false;
  private readonly _manualLoads = new TaskCounter();
  private readonly _limits: WalletLimitHelper;
  readonly prices: CurrencyPrices;
  readonly loadFailureFlag = new LoadFailureFlag(() => !this.isLoaded);
  private readonly _quotes: ExchangeQuotes;

  constructor(
    private readonly root: Root,
    params: ExchangeParams,
  ) {
    this._params = params;
    this._limits = new WalletLimitHelper(root);
    this.prices = new CurrencyPrices(root);
    this._quotes = new ExchangeQuotes(root);
    makeObservable<this, "_params" | "_hasRateFailed" | "_request" | "_quote">(this, {
      isSubmitted: observableRef,
      _params: observableRef,
      _hasRateFailed: observableRef,
      _request: computed({ equals: compareShallow }),
      _quote: computed,
      walletTo: computed,
      maxValueFrom: computed,
      setParams: action,
      changeValueFrom: actionBound,
      changeValueTo: actionBound,
      enterMax: actionBound,
      swapCurrencies: actionBound,
    });
  }

  get isLoaded(): boolean {
    return this.cryptoFrom !== undefined && this.currencyTo !== undefined;
  }

  /**
   * Whether to replace the form with the "not found" page. This happens if the wallet or the target currency doesn't
   * exist, or if there is no exchange rate for the currencies of a newly opened form.
   */
  get isNotFound(): boolean {
    if (!this.root.walletStore.getWallets() || !this.root.currencyStore.getCryptoCurrencies()) {
      return false;
    }
    return (
      !this.walletFrom ||
      this.currencyTo === undefined ||
      (this.hasNoPrice && this._quotes.rate === undefined)
    );
  }

  get hasNoPrice(): boolean {
    return this._hasRateFailed && this.exchangeRate === undefined;
  }

  get walletFrom(): Wallet | undefined {
    return this.root.walletStore.getWalletById(this._params.walletIdFrom);
  }

  /**
   * The wallet to exchange to, if there is one. The user can also exchange to a currency that they have no wallet for.
   */
  get walletTo(): Wallet | undefined {
    const { walletIdTo, currencyTo } = this._params;
    if (walletIdTo !== undefined) {
      return this.root.walletStore.getWalletById(walletIdTo);
    }
    return currencyTo === undefined ? this._getFirstOtherWallet() : undefined;
  }

  get cryptoFrom(): CryptoCurrency | undefined {
    return this.root.currencyStore.getCryptoCurrency(this.walletFrom?.currency);
  }

  get cryptoTo(): CryptoCurrency | undefined {
    return this.root.currencyStore.getCryptoCurrency(this.currencyTo);
  }

  /** `undefined` until the wallet to pay from is known, because the default depends on that wallet's currency. */
  get currencyTo(): string | undefined {
    const { walletIdTo, currencyTo } = this._params;
    if (!this.walletFrom) {
      return undefined;
    }
    if (walletIdTo !== undefined || this.walletTo) {
      return this.walletTo?.currency;
    }
    // Only accept currencies that the server knows, because a link can contain any text.
    return this.root.currencyStore
      .getCryptoCurrencies()
      ?.find(({ code }) =>
        currencyTo === undefined ? code !== this.walletFrom?.currency : code === currencyTo,
      )?.code;
  }

  get valueFrom(): string | undefined {
    return this._getValue(ValueKind.From);
  }

  get valueTo(): string | undefined {
    return this._getValue(ValueKind.To);
  }

  get exchangeRate(): string | undefined {
    const [from, to] = [this.walletFrom?.currency, this.currencyTo];
    const { rate } = this._quotes;
    if (rate?.from === from && rate?.to === to) {
      return rate?.rate;
    }
    return from && to ? this.root.currenciesRateStore.getRate(from, to)?.rate : undefined;
  }

  get maxValueFrom(): string | undefined {
    return this.walletFrom && getMaxAmountForExchange(this.walletFrom, this._remainingLimit);
  }

  get maxValueTo(): string | undefined {
    const { maxValueFrom, exchangeRate } = this;
    return maxValueFrom !== undefined && exchangeRate !== undefined
      ? MoneyStatic.convert(maxValueFrom, exchangeRate)
      : undefined;
  }

  get maxRestrictedByWalletLimit(): boolean {
    return this.walletFrom !== undefined && maxAmountRestrictedByLimit(this.walletFrom, this._remainingLimit);
  }

  get isSwapCurrenciesEnabled(): boolean {
    return this.walletTo !== undefined && isEnoughMoneyForSendOrExchange(this.walletTo);
  }

  /** The side whose amount the user has typed. */
  get kind(): ValueKind {
    return this._params.isTargetValue ? ValueKind.To : ValueKind.From;
  }

  get error(): string | undefined {
    const { errorParser, translation } = this.root;
    const isTarget = this.kind === ValueKind.To;
    if (this._isAboveMaximum) {
      return translation.strings[
        isTarget
          ? "exchangeCrypto.validation.valueToMoreThanMax"
          : "exchangeCrypto.validation.valueFromMoreThanMax"
      ];
    }
    const refusal = this._quotes.getRefusal(this._request);
    if (refusal) {
      return errorParser.describe(refusal).summary;
    }
    if (this.hasNoPrice) {
      return translation.strings["errors.exchangeTemporarilyUnavailable"];
    }
    return this.isSubmitted && !isPositive(this._params.value)
      ? translation.strings["exchangeCrypto.validation.valueShouldBeMoreThanZero"]
      : undefined;
  }

  /** The smallest amount that the server accepts, if it has rejected a smaller one. */
  get minimum(): { amount: string; currency?: CryptoCurrency; apply: () => void } | undefined {
    const body = this._quotes.getRefusal(this._request)?.body;
    const data = isRecord(body) && isRecord(body.data) ? body.data : {};
    const [from, to] = [data.min_from_amount, data.min_to_amount].map((min) =>
      readPositiveDecimal(String(min)),
    );
    if (from !== undefined) {
      return { amount: from, currency: this.cryptoFrom, apply: () => this.changeValueFrom(from) };
    }
    return to === undefined
      ? undefined
      : { amount: to, currency: this.cryptoTo, apply: () => this.changeValueTo(to) };
  }

  /** The parameters to save in the route, so that the form can be restored. */
  get params(): ExchangeParams {
    return this.isLoaded
      ? {
          ...this._params,
          walletIdTo: this.walletTo?.id,
          currencyTo: this.walletTo ? undefined : this.currencyTo,
        }
      : this._params;
  }

  /** Requests a quote whenever the user pauses after a change to the form. */
  subscribe(): Disposer {
    this._isOpen = true;
    const stop = reaction(
      () => this._request,
      (request) => this._askForQuote(request && PAUSE[this.kind]),
      { fireImmediately: true },
    );
    return () => {
      this._isOpen = false;
      clearTimeout(this._timer);
      stop();
      this.prices.stop();
    };
  }

  /**
   * Call this when the parameters of the route change. Has no effect if the form already has the same values, for
   * example because it has just saved them in the route itself.
   */
  setParams(params: ExchangeParams): void {
    if (!isSameParams(params, this._params) && !isSameParams(params, this.params)) {
      this._params = params;
      this.isSubmitted = false;
      void this.refreshExchangeRate();
    }
  }

  changeValueFrom(value: string | undefined): void {
    this._change(value, false);
  }

  changeValueTo(value: string | undefined): void {
    this._change(value, true);
  }

  enterMax(): void {
    this._change(this.maxValueFrom, false);
  }

  /** Swaps the two sides. The amount that the user has typed moves to the other side, together with its currency. */
  swapCurrencies(): void {
    if (!this.walletTo || !this.isSwapCurrenciesEnabled) {
      return;
    }
    this._params = {
      walletIdFrom: this.walletTo.id,
      walletIdTo: this._params.walletIdFrom,
      currencyTo: undefined,
      value: this._params.value,
      isTargetValue: !this._params.isTargetValue,
    };
    this.isSubmitted = false;
    void this.refreshExchangeRate();
  }

  /** Loads all data of the form. Keeps what the user has typed. */
  readonly refresh = async (): Promise<void> => {
    const { currencyStore, walletStore } = this.root;
    this.loadFailureFlag.clear();
    const results = await Promise.all([
      walletStore.refreshWallets(),
      currencyStore.refreshCryptoCurrencies(),
      this._limits.refresh(),
    ]);
    this.loadFailureFlag.follow(...results);
    await this.refreshExchangeRate();
  };

  /** Call this when the user pulls down to refresh. */
  readonly manualRefresh = (): Promise<void> => this._manualLoads.run(this.refresh);

  readonly getIsRefreshing = (): boolean => this._manualLoads.isRunning;

  /** Loads the rate, and then a new quote. */
  readonly refreshExchangeRate = async (): Promise<void> => {
    const [from, to] = [this.walletFrom?.currency, this.currencyTo];
    if (from === undefined || to === undefined) {
      return;
    }
    runInAction(() => {
      this._hasRateFailed = false;
    });
    const answer = await this.root.currenciesRateStore.refreshRate(from, to);
    if (!this._isOpen || from !== this.walletFrom?.currency || to !== this.currencyTo) {
      return;
    }
    runInAction(() => {
      if (answer.success) {
        this._quotes.setRate(answer.right);
      } else {
        this.loadFailureFlag.follow(answer);
        // Don't report a missing price if only the connection was lost, because the form then loads the rate again.
        this._hasRateFailed = answer.left.unansweredCall === undefined;
      }
    });
    this.prices.load([from, to]);
    this._askForQuote();
  };

  /**
   * Resolves with the quote to confirm, or with `undefined` if the user can't continue. Never returns the same quote
   * twice, because the user may have confirmed it before they came back to the form.
   */
  async submit(): Promise<ExchangeQuote | undefined> {
    runInAction(() => {
      this.isSubmitted = true;
    });
    const request = this._request;
    if (!request) {
      return undefined;
    }
    const known = this._quote;
    const isRecent = known !== undefined && this.root.time.now() - known.date < MAX_QUOTE_AGE;
    const quote = isRecent ? known : await this._loadQuote(request);
    if (!quote || !this._isDue(request)) {
      return undefined;
    }
    this._quotes.forget();
    return quote;
  }

  private get _remainingLimit(): string | undefined {
    return this._limits.getCurrentRemainingLimit(this.walletFrom?.id);
  }

  private get _isAboveMaximum(): boolean {
    return isLargerAmount(
      this._params.value,
      this.kind === ValueKind.To ? this.maxValueTo : this.maxValueFrom,
    );
  }

  /** The quote to request, or `undefined` if the form is incomplete or the amount is too large. */
  private get _request(): QuoteRequest | undefined {
    const { walletFrom, walletTo, currencyTo, kind } = this;
    const { value } = this._params;
    return walletFrom &&
      currencyTo !== undefined &&
      value !== undefined &&
      isPositive(value) &&
      !this._isAboveMaximum
      ? {
          walletIdFrom: walletFrom.id,
          walletIdTo: walletTo?.id,
          currencyFrom: walletFrom.currency,
          currencyTo,
          isTargetValueLastChanged: kind === ValueKind.To,
          value,
        }
      : undefined;
  }

  private get _quote(): ExchangeQuote | undefined {
    return this._quotes.getQuote(this._request);
  }

  private _getValue(kind: ValueKind): string | undefined {
    const { value } = this._params;
    const quote = this._quote;
    if (quote) {
      return kind === ValueKind.From ? quote.valueFrom : quote.valueTo;
    }
    if (kind === this.kind || value === undefined || !isPositive(value)) {
      return value;
    }
    if (this.error !== undefined) {
      return "0";
    }
    const rate = this.exchangeRate;
    if (rate === undefined) {
      return undefined;
    }
    return kind === ValueKind.To
      ? formatCryptoValue(MoneyStatic.convert(value, rate), this.cryptoTo?.decimals)
      : formatCryptoValue(toFiniteBigNumber(value)?.div(rate) ?? 0, this.cryptoFrom?.decimals);
  }

  /**
   * Returns the wallet with the most popular currency, ignoring the currency that the user pays with. `undefined` until
   * the currencies are known.
   */
  private _getFirstOtherWallet(): Wallet | undefined {
    const currencies = this.root.currencyStore.getCryptoCurrencies();
    if (!currencies) {
      return undefined;
    }
    const positions = Object.fromEntries(currencies.map(({ code }, index) => [code, index]));
    return [...(this.root.walletStore.getWallets() ?? [])]
      .sort((a, b) => walletsByCurrencyPopularitySorter(a, b, positions))
      .find(({ currency }) => currency !== this.walletFrom?.currency);
  }

  private _change(value: string | undefined, isTargetValue: boolean): void {
    this._params = { ...this.params, value, isTargetValue };
    this.isSubmitted = false;
  }

  private _askForQuote(pause = 0): void {
    clearTimeout(this._timer);
    const request = this._request;
    if (request) {
      this._timer = setTimeout(() => void this._loadQuote(request), pause);
    }
  }

  private async _loadQuote(request: QuoteRequest): Promise<ExchangeQuote | undefined> {
    clearTimeout(this._timer);
    const answer = await this._quotes.load(request);
    if (this._isDue(request)) {
      this.loadFailureFlag.follow(answer);
    }
    return answer.success ? answer.right : undefined;
  }

  /**
   * Whether the form still needs a quote for this request. Returns false if the user has left the form or changed it in
   * the meantime.
   */
  private _isDue(request: QuoteRequest): boolean {
    return this._isOpen && compareShallow(request, this._request);
  }
}

function isSameParams(a: ExchangeParams, b: ExchangeParams): boolean {
  return (
    a.walletIdFrom === b.walletIdFrom &&
    a.walletIdTo === b.walletIdTo &&
    a.currencyTo === b.currencyTo &&
    a.value === b.value &&
    Boolean(a.isTargetValue) === Boolean(b.isTargetValue)
  );
}

function isPositive(value: string | undefined): boolean {
  return (value !== undefined && toFiniteBigNumber(value)?.gt(0)) || false;
}

/** Whether the value is greater than the maximum. Returns false if one of them is missing. */
function isLargerAmount(value: string | undefined, maximum: string | undefined): boolean {
  return (value !== undefined && maximum !== undefined && toFiniteBigNumber(value)?.gt(maximum)) || false;
}
