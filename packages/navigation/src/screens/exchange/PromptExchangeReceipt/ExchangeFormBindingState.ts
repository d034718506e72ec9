import type { CryptoCurrency, Wallet } from "api";
import {
  type Disposer,
  formatCryptoValue,
  getMaxAmountForExchange,
  isEnoughMoneyForSendOrExchange,
  isRecord,
  MoneyStatic,
  maxAmountRestrictedByLimit,
  readNumeric,
  walletsByCurrencyPopularitySorter,
} from "common";
import {
  type ExchangeQuote,
  PaymentProgress,
  type Root,
  type RouteParams,
  TimeoutFlag,
  WalletLimitHelper,
} from "core";
import {
  action,
  actionBound,
  compareShallow,
  computed,
  makeObservable,
  observableRef,
  reaction,
  runInAction,
  when,
} from "mobx";
import type { QuoteRequest } from "../requestQuote";
import { CurrencyPrices } from "./CurrencyPrices";
import { ExchangeQuotes } from "./ExchangeQuotes";

export type ExchangeParams = RouteParams<"PROMPT_EXCHANGE_RECEIPT_ROUTE">;

export enum ValueKind {
  From,
  To,
}

/** How long the user has to rest before his amount is priced, in milliseconds. */
const PAUSE = { [ValueKind.From]: 300, [ValueKind.To]: 1200 };

/**
 * An exchange as the user puts it together. He gives one of the two amounts. The other follows from the latest rate at
 * once, and from the server's quote as soon as that is there.
 */
export class ExchangeFormBindingState {
  isSubmitted = false;
  /** The user waits for the figures to confirm. */
  isSubmitting = false;
  private _isPulled = false;
  private _params: ExchangeParams;
  private _hasRateFailed = false;
  /** An amount that the user has not typed for this wallet may be more than there is in it. */
  private _isAmountToFit = true;
  private _timer?: ReturnType<typeof setTimeout>;
  private _visit = new AbortController();
  /** The form goes on where another one, of the other layout or before a choice, left off. */
  private readonly _isTargetGiven: boolean;
  private readonly _limits: WalletLimitHelper;
  readonly prices: CurrencyPrices;
  readonly timeoutFlag = new TimeoutFlag(() => !this.isLoaded);
  private readonly _quotes: ExchangeQuotes;

  constructor(
    private readonly root: Root,
    params: ExchangeParams,
  ) {
    this._params = params;
    this._isTargetGiven = (params.walletIdTo ?? params.currencyTo) !== undefined;
    this._limits = new WalletLimitHelper(root);
    this.prices = new CurrencyPrices(root);
    this._quotes = new ExchangeQuotes(root);
    makeObservable<this, "_isPulled" | "_params" | "_hasRateFailed" | "_request" | "_quote">(this, {
      _isPulled: observableRef,
      isSubmitted: observableRef,
      isSubmitting: observableRef,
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

  /** The wallet or what it is to be exchanged for does not exist, or a new form has no price to begin with. */
  get isNotFound(): boolean {
    if (!this.root.walletStore.getWallets() || !this.root.currencyStore.getCryptoCurrencies()) {
      return false;
    }
    return (
      !this.walletFrom ||
      this.currencyTo === undefined ||
      (this.hasNoPrice && this._quotes.rate === undefined && !this._isTargetGiven)
    );
  }

  get hasNoPrice(): boolean {
    return this._hasRateFailed && this.exchangeRate === undefined;
  }

  get walletFrom(): Wallet | undefined {
    return this.root.walletStore.getWalletById(this._params.walletIdFrom);
  }

  /** Nothing for a currency that the user has no wallet of yet. */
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

  get currencyTo(): string | undefined {
    const { walletIdTo, currencyTo } = this._params;
    if (walletIdTo !== undefined || this.walletTo) {
      return this.walletTo?.currency;
    }
    // A link may name any text: only what the server knows is a currency.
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

  /** The side whose amount the user gave. */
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
    return this.isSubmitted && !isPositive(this._params.value) && !this.root.exchangeAttempts.open
      ? translation.strings["exchangeCrypto.validation.valueShouldBeMoreThanZero"]
      : undefined;
  }

  /** An earlier exchange has to be cleared up first: the button leads back to it. */
  get notice(): string | undefined {
    const { exchangeAttempts, translation } = this.root;
    const { open } = exchangeAttempts;
    return open && exchangeAttempts.getProgress(open.token) === PaymentProgress.Unanswered
      ? translation.strings["errors.unansweredPayment"]
      : undefined;
  }

  /** The least that the server exchanges, when that is what it refused. */
  get minimum(): { amount: string; currency?: CryptoCurrency; apply: () => void } | undefined {
    const body = this._quotes.getRefusal(this._request)?.body;
    const { min_from_amount: from, min_to_amount: to } =
      isRecord(body) && isRecord(body.data) ? body.data : {};
    if (typeof from === "string") {
      return { amount: from, currency: this.cryptoFrom, apply: () => this.changeValueFrom(from) };
    }
    return typeof to === "string"
      ? { amount: to, currency: this.cryptoTo, apply: () => this.changeValueTo(to) }
      : undefined;
  }

  /** For the route, so that the form comes back as it was left. */
  get params(): ExchangeParams {
    return {
      ...this._params,
      walletIdTo: this.walletTo?.id,
      // One that isn't known yet is not exchanged for another one.
      currencyTo: this.walletTo ? undefined : (this.currencyTo ?? this._params.currencyTo),
    };
  }

  /** Asks for a quote whenever what the form says changes, and the user rests. */
  subscribe(): Disposer {
    this._visit = new AbortController();
    const stop = reaction(
      () => this._request,
      (request) => this._askForQuote(request && PAUSE[this.kind]),
      { fireImmediately: true },
    );
    return () => {
      this._visit.abort();
      clearTimeout(this._timer);
      stop();
      this.prices.stop();
    };
  }

  /** From the route. What the user typed since stays, unless the route says something new. */
  setParams(params: ExchangeParams): void {
    if (!isSameParams(params, this._params) && !isSameParams(params, this.params)) {
      this._params = params;
      this._isAmountToFit = true;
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

  /** The amount that the user gave moves along to the other side. */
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
    this._isAmountToFit = true;
    this.isSubmitted = false;
    void this.refreshExchangeRate();
  }

  /** Loads what the form is made of. What was typed stays. */
  readonly refresh = async (): Promise<void> => {
    const { currencyStore, walletStore } = this.root;
    this.timeoutFlag.clear();
    // Where he comes back from, it may have run out or been refused.
    this._quotes.forget();
    const results = await Promise.all([
      walletStore.refreshWallets(),
      currencyStore.refreshCryptoCurrencies(),
      this._limits.refresh(),
    ]);
    this.timeoutFlag.follow(...results);
    runInAction(() => {
      // The choice that was made for him holds, whatever becomes of his other wallets.
      this._params = this.walletFrom ? this.params : this._params;
    });
    await this.refreshExchangeRate();
  };

  /** The user pulled the form down. */
  readonly manualRefresh = async (): Promise<void> => {
    this._setPulled(true);
    await this.refresh();
    this._setPulled(false);
  };

  readonly getIsRefreshing = (): boolean => this._isPulled;

  /** The rate, and with it a new quote. */
  readonly refreshExchangeRate = async (): Promise<void> => {
    const [from, to] = [this.walletFrom?.currency, this.currencyTo];
    if (from === undefined || to === undefined) {
      return;
    }
    const known = this.exchangeRate;
    runInAction(() => {
      if (!this._quotes.rate && known !== undefined) {
        this._quotes.setRate({ from, to, rate: known });
      }
      this._hasRateFailed = false;
    });
    const answer = await this.root.currenciesRateStore.refreshRate(from, to);
    if (this._visit.signal.aborted || from !== this.walletFrom?.currency || to !== this.currencyTo) {
      return;
    }
    runInAction(() => {
      if (answer.success) {
        this._quotes.setRate(answer.right);
        this._fitAmount();
      } else {
        this.timeoutFlag.follow(answer);
        this._hasRateFailed = !this.timeoutFlag.isTimeoutError && answer.left.unansweredCall === undefined;
      }
    });
    this.prices.load([from, to]);
    this._askForQuote();
  };

  /** Gives what is to be confirmed, as soon as its figures are there. */
  async submit(): Promise<ExchangeQuote | undefined> {
    runInAction(() => {
      this.isSubmitted = true;
    });
    this._quotes.forgetOld();
    return this.root.exchangeAttempts.open ?? this._waitForQuote();
  }

  private get _remainingLimit(): string | undefined {
    return this._limits.getCurrentRemainingLimit(this.walletFrom?.id);
  }

  private get _isAboveMaximum(): boolean {
    return isMore(this._params.value, this.kind === ValueKind.To ? this.maxValueTo : this.maxValueFrom);
  }

  /** Nothing while there is nothing to ask, or no use in asking. */
  private get _request(): QuoteRequest | undefined {
    const { walletFrom, walletTo, currencyTo, kind } = this;
    const { value } = this._params;
    return walletFrom &&
      currencyTo !== undefined &&
      value !== undefined &&
      isPositive(value) &&
      !this._isAboveMaximum &&
      !this.root.exchangeAttempts.open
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
    if (kind === this.kind || !value) {
      return value;
    }
    if (!isPositive(value) || this.error !== undefined) {
      return "0";
    }
    const rate = this.exchangeRate;
    if (rate === undefined) {
      return undefined;
    }
    return kind === ValueKind.To
      ? formatCryptoValue(MoneyStatic.convert(value, rate), this.cryptoTo?.decimals)
      : formatCryptoValue(readNumeric(value)?.div(rate) ?? 0, this.cryptoFrom?.decimals);
  }

  private _getFirstOtherWallet(): Wallet | undefined {
    const currencies = this.root.currencyStore.getCryptoCurrencies() ?? [];
    const positions = Object.fromEntries(currencies.map(({ code }, index) => [code, index]));
    return [...(this.root.walletStore.getWallets() ?? [])]
      .sort((a, b) => walletsByCurrencyPopularitySorter(a, b, positions))
      .find(({ currency }) => currency !== this.walletFrom?.currency);
  }

  private _change(value: string | undefined, isTargetValue: boolean): void {
    this._params = { ...this.params, value, isTargetValue };
    this._isAmountToFit = false;
    this.isSubmitted = false;
  }

  private _setPulled(isPulled: boolean): void {
    runInAction(() => {
      this._isPulled = isPulled;
    });
  }

  private _setSubmitting(isSubmitting: boolean): void {
    runInAction(() => {
      this.isSubmitting = isSubmitting;
    });
  }

  private _fitAmount(): void {
    if (this._isAmountToFit && this._isAboveMaximum) {
      const value = this.kind === ValueKind.To ? this.maxValueTo : this.maxValueFrom;
      this._params = { ...this.params, value };
    }
    this._isAmountToFit = false;
  }

  private _askForQuote(pause = 0): void {
    clearTimeout(this._timer);
    const request = this._request;
    if (request) {
      this._timer = setTimeout(() => void this._loadQuote(request), pause);
    }
  }

  private async _loadQuote(request: QuoteRequest): Promise<void> {
    const answer = await this._quotes.load(request);
    if (this._isDue(request)) {
      this.timeoutFlag.follow(answer);
    }
  }

  private async _waitForQuote(): Promise<ExchangeQuote | undefined> {
    const request = this._request;
    if (!request) {
      return undefined;
    }
    const isSettled = () => this._quote !== undefined || this.error !== undefined || !this._isDue(request);
    if (!isSettled()) {
      this._setSubmitting(true);
      if (!this._quotes.isLoading(request)) {
        this._askForQuote();
      }
      // Fails when the user leaves.
      await when(isSettled, { signal: this._visit.signal }).catch(() => {});
      this._setSubmitting(false);
    }
    return this._isDue(request) ? this._quote : undefined;
  }

  /** Not once the user has left, typed on or chosen something else. */
  private _isDue(request: QuoteRequest): boolean {
    return !this._visit.signal.aborted && compareShallow(request, this._request);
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
  return (value !== undefined && readNumeric(value)?.gt(0)) || false;
}

/** Not while one of them is missing. */
function isMore(value: string | undefined, maximum: string | undefined): boolean {
  return (value !== undefined && maximum !== undefined && readNumeric(value)?.gt(maximum)) || false;
}
