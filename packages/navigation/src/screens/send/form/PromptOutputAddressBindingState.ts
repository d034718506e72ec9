import { CommonErrorCode, type CryptoCurrency, type NetworkEntry, type Wallet } from "api";
import BigNumber from "bignumber.js";
import {
  COMMON_ERROR_TO_LOCALE,
  type Disposer,
  type Either,
  formatCryptoValue,
  getMaxAmountForWithdrawal,
  isMinFeeMoreThanAvailableMax,
  maxAmountRestrictedByLimit,
  toFiniteBigNumber,
} from "common";
import {
  type CurrencyDescription,
  findNetworkEntry,
  getDefaultAddressParams,
  getDefaultInOutCurrency,
  isNetworkChangePossible,
  isNetworkShown,
  LoadFailureFlag,
  type Root,
  type RouteParams,
  SendAddressValidator,
  type SendAddressValidatorError,
  showError,
  toCurrencyDescriptionFromCrypto,
  WalletLimitHelper,
} from "core";
import { action, actionBound, computed, makeObservable, observableRef, reaction, runInAction } from "mobx";
import {
  FeeQuotes,
  type FeeRequest,
  getClosestFee,
  getLowestFee,
  getRecommendedFee,
  showFeeChangedError,
} from "./FeeQuotes";
import { SendAmountValidator, type SendAmountValidatorError } from "./SendAmountValidator";

export type ConfirmationParams = RouteParams<"PROMPT_CONFIRMATION_TO_SEND_CRYPTO_ROUTE">;

/** The route parameters that the screens for sending money pass on to each other. Most of them are missing at first. */
export type SendRouteParams = Pick<ConfirmationParams, "walletId"> &
  Partial<ConfirmationParams> & { isEditable?: boolean };

/** Links can contain this text instead of a network. */
const NO_NETWORK = "undefined";
const QUOTE_PAUSE = 500;

/**
 * A withdrawal that the user is preparing. The form, its individual steps and the confirmation all use this view model.
 * It contains the details of the withdrawal, calculates what it costs, and checks whether the user can continue.
 */
export class PromptOutputAddressBindingState {
  addressTo = "";
  amount?: string = undefined;
  amountError?: SendAmountValidatorError = undefined;
  addressToError?: SendAddressValidatorError = undefined;
  /** Whether this currency can't be sent at the moment. */
  isUnavailable = false;
  isSubmitting = false;
  /** Whether the comment field of the phone's form is expanded. */
  isCommentShown = false;
  /** Whether the user prefers to pay a fee even if they could send for free. */
  private _isPaid = false;
  private _chosenFee?: string = undefined;
  private _comment = "";
  private _commentOf?: string = undefined;
  private _quotedAddress?: string;
  private _params: SendRouteParams;
  private readonly _quotes: FeeQuotes;
  private readonly _limits: WalletLimitHelper;
  private readonly _addressValidator: SendAddressValidator;
  private readonly _amountValidator = new SendAmountValidator();
  readonly loadFailureFlag = new LoadFailureFlag(() => !this.isLoaded);

  constructor(
    private readonly root: Root,
    params: SendRouteParams,
    /**
     * Whether this is the confirmation. It only needs the current fees if the route has no fee, and then selects the
     * lowest one instead of the recommended one.
     */
    private readonly _isConfirmation = false,
  ) {
    this._quotes = new FeeQuotes(root);
    this._limits = new WalletLimitHelper(root);
    this._addressValidator = new SendAddressValidator(root);
    this._params = params;
    makeObservable<this, "_isPaid" | "_chosenFee" | "_comment" | "_commentOf" | "_params" | "_applyParams">(
      this,
      {
        addressTo: observableRef,
        amount: observableRef,
        amountError: observableRef,
        addressToError: observableRef,
        isUnavailable: observableRef,
        isSubmitting: observableRef,
        isCommentShown: observableRef,
        _isPaid: observableRef,
        _chosenFee: observableRef,
        _comment: observableRef,
        _commentOf: observableRef,
        _params: observableRef,
        outputCurrency: computed,
        fee: computed,
        max: computed,
        _applyParams: action,
        setParams: action,
        setAddressTo: actionBound,
        setAmount: actionBound,
        setComment: actionBound,
        toggleComment: actionBound,
        setFee: actionBound,
        setHasNoCommission: actionBound,
      },
    );
    this._applyParams(params);
  }

  get isLoaded(): boolean {
    return this.wallet !== undefined && this.crypto !== undefined;
  }

  get isEditable(): boolean {
    return this._params.isEditable ?? false;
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

  /** The network to send on, and the currency's name on that network. */
  get outputCurrency(): NetworkEntry | undefined {
    return this._namedEntry ?? (this.crypto && getDefaultInOutCurrency(this.crypto, "out"));
  }

  get networkShown(): boolean {
    return this.crypto !== undefined && isNetworkShown(this.crypto, "out");
  }

  get networkChangeEnabled(): boolean {
    return this.crypto !== undefined && isNetworkChangePossible(this.crypto, "out");
  }

  /**
   * The comment that is sent with the payment. A comment from a QR code or link is left out if the address has changed
   * since then.
   */
  get comment(): string {
    return this._commentOf === undefined || this._commentOf === this.addressTo ? this._comment : "";
  }

  get isBlockchainComment(): boolean {
    return this.outputCurrency?.allow_comment ?? false;
  }

  get isFeeLoading(): boolean {
    return this._quotes.isLoading;
  }

  /** `undefined` while the fees are unknown. */
  get fees(): readonly string[] | undefined {
    const { outputCurrency } = this;
    return outputCurrency && this._quotes.getFees(outputCurrency);
  }

  get recommendedFee(): string | undefined {
    return getRecommendedFee(this.fees ?? []);
  }

  get minFee(): string | undefined {
    return getLowestFee(this.fees ?? []);
  }

  /** The smallest amount that can be sent for free, or `undefined` if there is no such amount. */
  get minFreeAmount(): string | undefined {
    const { minFreeWithdrawAmount: linked } = this._params;
    if (linked) {
      return toFiniteBigNumber(linked)?.gt(0) ? linked : undefined;
    }
    return this.crypto?.options.min_free_withdrawal_amount ?? undefined;
  }

  get isEnoughAmountForFreeSend(): boolean {
    return this._isFreeFor(this.amount);
  }

  get hasNoCommission(): boolean {
    return this.isEnoughAmountForFreeSend && !this._isPaid;
  }

  /** "0" if sending is free, `undefined` while the fee is unknown. */
  get fee(): string | undefined {
    const { _choice: choice, fees, recommendedFee } = this;
    if (this.hasNoCommission || (choice === undefined && fees?.length === 0)) {
      return "0";
    }
    const isRecommended =
      !this._isConfirmation && recommendedFee !== undefined && this._isAffordable(recommendedFee);
    return choice ?? (isRecommended ? recommendedFee : this.minFee);
  }

  /** The fee to display. Until the current fee is known, this is the one from the route. */
  get shownFee(): string {
    return this.fee ?? this._params.fee ?? "0";
  }

  get total(): string {
    return (toFiniteBigNumber(this.amount || "0")?.plus(this.shownFee) ?? 0).toFixed();
  }

  get isMoreThanBalance(): boolean {
    return this.wallet !== undefined && (toFiniteBigNumber(this.total)?.gt(this.wallet.total) ?? false);
  }

  get min(): string {
    return this.crypto?.options.min_withdrawal_amount || "0";
  }

  /**
   * The largest amount that can be sent. This is the whole available amount if the user can send it for free and hasn't
   * chosen to pay a fee. Otherwise, the lowest fee for this amount is deducted, or the chosen fee if it's higher.
   */
  get max(): string | undefined {
    const { outputCurrency, wallet, _remainingLimit: limit } = this;
    const available = wallet && getMaxAmountForWithdrawal(wallet, limit);
    if (!wallet || !outputCurrency || (this._isFreeFor(available) && !this._isPaid)) {
      return available;
    }
    const lowest = getLowestFee(this._quotes.getFeesForWhole(outputCurrency) ?? []) ?? this.minFee;
    return getMaxAmountForWithdrawal(wallet, limit, BigNumber.max(lowest ?? 0, this._choice ?? 0));
  }

  get maxRestrictedByWalletLimit(): boolean {
    return this.wallet !== undefined && maxAmountRestrictedByLimit(this.wallet, this._remainingLimit);
  }

  get isMinFeeMoreThanAvailableMax(): boolean {
    const { wallet, minFee, _remainingLimit: limit } = this;
    return (
      wallet !== undefined &&
      !this._isFreeFor(getMaxAmountForWithdrawal(wallet, limit)) &&
      // Ignore the withdrawal limit here, because `validateAmount` reports it.
      isMinFeeMoreThanAvailableMax(wallet, undefined, minFee)
    );
  }

  /** The parameters for the next step. They are also saved in the route of this step, for when the user comes back. */
  get params(): ConfirmationParams & Pick<SendRouteParams, "isEditable"> {
    const { wallet, outputCurrency, addressTo, comment, fee } = this;
    return {
      ...this._params,
      ...(outputCurrency && getDefaultAddressParams(outputCurrency)),
      currency: wallet?.currency ?? "",
      addressTo,
      amount: this._plainAmount,
      comment: comment.trim() || undefined,
      commentOf: this._commentOf,
      // Keep the fee from the route until the fees have been loaded.
      fee: fee ?? this._params.fee,
    } as ConfirmationParams;
  }

  /** Whether there is only one possible fee, so that the step for choosing it can be skipped. */
  get isFeeFixed(): boolean {
    return (this.fees?.length ?? 0) < 2 && this.minFreeAmount === undefined;
  }

  /** Loads the fees again when the amount or the network has changed, as soon as the user pauses typing. */
  subscribe(): Disposer {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stop = reaction(
      () =>
        this._feeRequest &&
        [this._feeRequest.network, this._feeRequest.currency, this._feeRequest.amount].join(),
      () => {
        clearTimeout(timer);
        timer = setTimeout(() => void this._refreshFee(), QUOTE_PAUSE);
      },
    );
    return () => {
      clearTimeout(timer);
      stop();
    };
  }

  /**
   * Call this when the parameters of the route change. The form keeps the user's input, unless the parameters contain
   * something new.
   */
  setParams(params: SendRouteParams): void {
    const before = this._params;
    this._params = params;
    const known = { ...before, ...this.params, fee: this.fee };
    const names = ["addressTo", "amount", "comment", "fee", "addressNetwork", "addressCurrency"] as const;
    if (names.some((name) => params[name] !== before[name] && params[name] !== known[name])) {
      this._applyParams(params);
    }
  }

  setAddressTo(addressTo: string): void {
    this.addressTo = addressTo.trim();
    this.addressToError = undefined;
  }

  /**
   * Sets the amount. If the user had chosen to pay a fee although they could send for free, this undoes their choice,
   * unless they came from the confirmation or this is the maximum amount.
   */
  setAmount(amount: string | undefined): void {
    this._isPaid &&= this.isEditable || amount === this.max;
    this.amount = amount;
    this.amountError = undefined;
  }

  setComment(comment: string): void {
    this._comment = comment;
    this._commentOf = undefined;
  }

  toggleComment(): void {
    this.isCommentShown = !this.isCommentShown;
  }

  setFee(fee: string): void {
    this._chosenFee = fee;
    this.setHasNoCommission(!toFiniteBigNumber(fee)?.gt(0));
  }

  setHasNoCommission(hasNoCommission: boolean): void {
    this._isPaid = !hasNoCommission;
    this.amountError = undefined;
  }

  readonly refresh = async (): Promise<void> => {
    const { currenciesRateStore, currencyStore, walletStore } = this.root;
    this.loadFailureFlag.clear();
    const results = await Promise.all([
      currencyStore.refreshCryptoCurrencies(),
      walletStore.refreshWallets(),
      currencyStore.refreshFiatCurrencies(),
      this._limits.refresh(),
    ]);
    this.loadFailureFlag.follow(...results);
    this._replaceUnknownNetwork();
    const { wallet, _baseFiat: fiat } = this;
    await Promise.all([
      this._refreshShownFee(),
      this.addressTo && this.validateAddressTo(),
      wallet && fiat && currenciesRateStore.refreshRate(wallet.currency, fiat),
    ]);
  };

  validateAmount(): void {
    const { fee, _remainingLimit: limit, wallet } = this;
    const max = wallet && getMaxAmountForWithdrawal(wallet, limit, fee);
    const hasFee = toFiniteBigNumber(fee ?? "0")?.gt(0) ?? false;
    const amountError = this._amountValidator.validate(
      this.amount,
      this.min,
      max,
      hasFee,
      this.maxRestrictedByWalletLimit,
    );
    runInAction(() => {
      this.amountError = amountError;
    });
  }

  /** Checks the address. Ignores the answer if the user has changed the address or the network in the meantime. */
  readonly validateAddressTo = async (): Promise<void> => {
    const { addressTo, outputCurrency, wallet } = this;
    if (!outputCurrency || !wallet) {
      return;
    }
    const ownAddresses = wallet.addresses.map(({ address }) => address);
    const { currency, network } = outputCurrency;
    const answer = await this._addressValidator
      .validate(addressTo, currency, ownAddresses, network)
      .then((addressToError) => ({ addressToError, isUnavailable: false }))
      .catch(() => ({ addressToError: undefined, isUnavailable: true }));
    if (
      addressTo === this.addressTo &&
      currency === this.outputCurrency?.currency &&
      network === this.outputCurrency.network
    ) {
      runInAction(() => Object.assign(this, answer));
    }
  };

  /** Checks a new address as soon as the user leaves the field, and asks the server for the fees of sending there. */
  readonly onBlurAddressInput = async (): Promise<void> => {
    const { addressTo } = this;
    if (!addressTo || addressTo === this._quotedAddress) {
      return;
    }
    await this.validateAddressTo();
    const request = this._feeRequest;
    if (request?.addressTo === addressTo && this.addressToError === undefined) {
      this._quotedAddress = addressTo;
      this.loadFailureFlag.follow(await this._loadFees(request));
    }
  };

  /**
   * Resolves with the parameters for the next step, including the fee, or with `undefined` if the user can't continue
   * yet.
   */
  readonly submit = async (): Promise<ConfirmationParams | undefined> => {
    if (this.isSubmitting || !this.wallet || !this.outputCurrency) {
      return undefined;
    }
    this._setSubmitting(true);
    const { params } = this;
    const isFeeKnown = await this._loadFeeIfStale();
    this.validateAmount();
    await this.validateAddressTo();
    this._setSubmitting(false);
    const { amountError, addressToError, isUnavailable } = this;
    const isValid = amountError === undefined && addressToError === undefined && !isUnavailable;
    // If the user has kept typing in the meantime, they aren't ready to continue, and their changes haven't been
    // checked.
    const isChanged = JSON.stringify({ ...params, fee: "" }) !== JSON.stringify({ ...this.params, fee: "" });
    return isFeeKnown && isValid && !isChanged ? this.params : undefined;
  };

  /** Call this if the server now demands a different fee from the one that it quoted. */
  async takeNewFee(fee: string): Promise<void> {
    this.setFee(fee);
    const request = this._feeRequest;
    await (request && this._quotes.load(request));
  }

  /** The message to show if this currency can't be sent at the moment. */
  get unavailableText(): string | undefined {
    const key = COMMON_ERROR_TO_LOCALE[CommonErrorCode.CurrencyActionUnavailable];
    return this.isUnavailable && key ? this.root.localization.getTranslation(key) : undefined;
  }

  /**
   * The amount in the format that the server accepts. Links may contain ".5", or more decimals than the currency has.
   */
  private get _plainAmount(): string | undefined {
    return this.amount && this.crypto ? formatCryptoValue(this.amount, this.crypto.decimals) : this.amount;
  }

  /** The fee that the user has chosen, or the closest one if the server's estimates have changed since. */
  private get _choice(): string | undefined {
    const { _agreedFee: agreed, _chosenFee: chosen = "", fees = [] } = this;
    return agreed ?? (Number(chosen) > 0 ? getClosestFee(fees, chosen) : fees.find((fee) => fee === chosen));
  }

  /**
   * The fee that the user has seen in the confirmation. It stays the same even if the server's estimates have changed
   * since, because they change all the time. If the fee is too low by now, the server rejects the payment and demands
   * a new one.
   */
  private get _agreedFee(): string | undefined {
    const isAgreed =
      (this._isConfirmation || this.isEditable) && toFiniteBigNumber(this._chosenFee ?? "")?.gt(0);
    return isAgreed ? this._chosenFee : undefined;
  }

  private get _needsFees(): boolean {
    return !this._isConfirmation || (this._agreedFee === undefined && !this.hasNoCommission);
  }

  private get _baseFiat(): string | undefined {
    return this.root.accountStore.account?.base_fiat;
  }

  private get _remainingLimit(): string | undefined {
    return this._limits.getCurrentRemainingLimit(this.wallet?.id);
  }

  private get _namedEntry(): NetworkEntry | undefined {
    return findNetworkEntry(this.crypto, "out", this._params);
  }

  private get _feeRequest(): FeeRequest | undefined {
    return this._createFeeRequest(this._plainAmount);
  }

  /**
   * The details that the server needs to estimate the fee. If the user has entered no amount, or more than they can
   * send, the request uses the whole available amount.
   */
  private _createFeeRequest(typed?: string): FeeRequest | undefined {
    const { outputCurrency, wallet, addressTo } = this;
    if (!outputCurrency || !wallet) {
      return undefined;
    }
    const { currency, network } = outputCurrency;
    const whole = getMaxAmountForWithdrawal(wallet, this._remainingLimit);
    const number = toFiniteBigNumber(typed || "0");
    const amount = typed && number?.gt(0) && number.lte(whole) ? typed : whole;
    return { currency, network, amount, addressTo, isWhole: amount === whole };
  }

  private _applyParams({ addressTo = "", amount, comment = "", commentOf, fee }: SendRouteParams): void {
    this.setAddressTo(addressTo);
    this.setAmount(amount);
    this._comment = comment;
    this._commentOf = commentOf?.trim();
    this.isCommentShown ||= comment !== "";
    // If the route has no fee, discard the one that the user chose for an earlier payment.
    this.setFee(fee ?? "");
  }

  private _isFreeFor(amount: string | undefined): boolean {
    const { minFreeAmount } = this;
    return (
      (amount !== undefined &&
        minFreeAmount !== undefined &&
        toFiniteBigNumber(amount)?.gte(minFreeAmount)) ||
      false
    );
  }

  private _isAffordable(fee: string): boolean {
    return (
      toFiniteBigNumber(this.amount || "0")
        ?.plus(fee)
        .lte(this.wallet?.total ?? "0") ?? false
    );
  }

  private async _refreshFee(request = this._feeRequest): Promise<void> {
    if (this._needsFees && request && !this._quotes.isCurrent(request)) {
      this.loadFailureFlag.follow(await this._loadFees(request));
    }
    if (this._isConfirmation && this.fee !== undefined) {
      // The user sees this fee now, so it must not change any more.
      this.setFee(this.fee);
    }
  }

  /**
   * Loads the fees for the maximum amount and for the current one if necessary. If free sending has ended since the
   * user opened the confirmation, tells them.
   */
  private async _refreshShownFee(): Promise<void> {
    const { fee: shownFee } = this;
    await this._refreshFee(this._createFeeRequest());
    await this._refreshFee();
    const { fee } = this;
    if (this._isConfirmation && shownFee !== undefined && fee !== undefined && fee !== shownFee) {
      showFeeChangedError(this.root, shownFee, fee);
    }
  }

  /**
   * Loads the fee, unless it has been loaded recently for the same amount. Returns whether the fee is known, because
   * the user can't continue without it.
   */
  private async _loadFeeIfStale(): Promise<boolean> {
    const request = this._feeRequest;
    if (!this._needsFees || !request || this._quotes.isCurrent(request)) {
      return request !== undefined;
    }
    const answer = await this._loadFees(request);
    if (!answer.success) {
      showError(this.root, answer.left);
    }
    return answer.success;
  }

  private async _loadFees(request: FeeRequest): Promise<Either<unknown>> {
    const answer = await this._quotes.load(request);
    // With the new fees, the amount may be fine.
    if (this.amountError !== undefined) {
      this.validateAmount();
    }
    return answer;
  }

  private _replaceUnknownNetwork(): void {
    const { addressNetwork } = this._params;
    if (this.crypto && addressNetwork && addressNetwork !== NO_NETWORK && !this._namedEntry) {
      this.root.flashMessage.showMessage({ title: "error.cantFindNetwork", variant: "danger" });
      this.setFee("");
    }
    if (this.crypto && this.outputCurrency) {
      const entry = getDefaultAddressParams(this.outputCurrency);
      runInAction(() => {
        this._params = { ...this._params, ...entry };
      });
    }
  }

  private _setSubmitting(isSubmitting: boolean): void {
    runInAction(() => {
      this.isSubmitting = isSubmitting;
    });
  }
}
