import type { CryptoCurrency, NetworkEntry, Wallet } from "api";
import BigNumber from "bignumber.js";
import {
  type Disposer,
  type Either,
  formatCryptoValue,
  getMaxAmountForWithdrawal,
  isMinFeeMoreThanAvailableMax,
  maxAmountRestrictedByLimit,
  success,
  toFiniteBigNumber,
} from "common";
import { type LoadFailureFlag, type Root, WalletLimitHelper } from "core";
import { actionBound, computed, makeObservable, observableRef, reaction, runInAction } from "mobx";
import { FeeQuotes, type FeeRequest, getClosestFee, getLowestFee, getRecommendedFee } from "./FeeQuotes";
import { SendAmountValidator, type SendAmountValidatorError } from "./SendAmountValidator";

const QUOTE_PAUSE = 500;

/**
 * The amount of a withdrawal and its network fee. They belong together: the fee depends on the amount, and the largest
 * amount is what the fee leaves of the balance.
 */
export abstract class AmountAndFeeState {
  amount?: string = undefined;
  private _isAmountErrorShown = false;
  /** The fee that the user has chosen, or that the route contains. Empty if there is none. */
  protected _chosenFee = "";
  /**
   * Whether the user has decided to pay a fee for this amount. They then pay it even if they could send for free, and
   * even if the server's estimates have changed since, because they change all the time. If the fee is too low by now,
   * the server rejects the payment and demands a new one.
   */
  private _isPaid = false;
  private readonly _amountValidator = new SendAmountValidator();
  private readonly _quotes: FeeQuotes;
  protected readonly _limits: WalletLimitHelper;

  abstract readonly wallet: Wallet | undefined;
  abstract readonly crypto: CryptoCurrency | undefined;
  /** The network to send on, and the currency's name on that network. */
  abstract readonly outputCurrency: NetworkEntry | undefined;
  abstract readonly addressTo: string;
  /** The smallest amount that can be sent for free, or `undefined` if there is no such amount. */
  abstract readonly minFreeAmount: string | undefined;
  /** Whether the user has come from the confirmation to change something. */
  abstract readonly isEditable: boolean;
  abstract readonly loadFailureFlag: LoadFailureFlag;

  constructor(
    protected readonly root: Root,
    /**
     * Whether this is the confirmation. It only needs the current fees if the route has no fee, and then selects the
     * lowest one instead of the recommended one.
     */
    protected readonly _isConfirmation: boolean,
  ) {
    this._quotes = new FeeQuotes(root);
    this._limits = new WalletLimitHelper(root);
    makeObservable<this, "_isAmountErrorShown" | "_isPaid" | "_chosenFee">(this, {
      amount: observableRef,
      _isAmountErrorShown: observableRef,
      _isPaid: observableRef,
      _chosenFee: observableRef,
      fee: computed,
      max: computed,
      setAmount: actionBound,
      setFee: actionBound,
      setHasNoCommission: actionBound,
    });
  }

  get isFeeLoading(): boolean {
    return this._quotes.isLoading;
  }

  /**
   * The fees that the user can choose from, from the lowest to the highest. `undefined` while they are unknown, and empty
   * if sending is free.
   */
  get fees(): readonly string[] | undefined {
    return this._estimates && [...new Set(this._estimates)].sort((a, b) => Number(a) - Number(b));
  }

  get recommendedFee(): string | undefined {
    return getRecommendedFee(this._estimates ?? []);
  }

  get minFee(): string | undefined {
    return getLowestFee(this._estimates ?? []);
  }

  get isEnoughAmountForFreeSend(): boolean {
    return this._isFreeFor(this.amount);
  }

  get hasNoCommission(): boolean {
    return this.isEnoughAmountForFreeSend && !this._isPaid;
  }

  /** "0" if sending is free, `undefined` while the fee is unknown. */
  get fee(): string | undefined {
    const { _estimates: estimates, minFee, recommendedFee } = this;
    const choice = this._findChoice(estimates);
    if (this.hasNoCommission || (choice === undefined && estimates?.length === 0)) {
      return "0";
    }
    const isRecommended =
      !this._isConfirmation && recommendedFee !== undefined && this._isAffordable(recommendedFee);
    return choice ?? (isRecommended ? recommendedFee : minFee);
  }

  /** The fee to display. Until the current fee is known, this is the one from the route, or `undefined` without one. */
  get shownFee(): string | undefined {
    return this.fee ?? (this._chosenFee || undefined);
  }

  get total(): string {
    return (toFiniteBigNumber(this.amount || "0")?.plus(this.shownFee ?? 0) ?? 0).toFixed();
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
    const { wallet, _available: available } = this;
    if (!wallet || (this._isFreeFor(available) && !this._isPaid)) {
      return available;
    }
    const estimates = this._getEstimates(available);
    const fee = BigNumber.max(getLowestFee(estimates ?? []) ?? 0, this._findChoice(estimates) ?? 0);
    return getMaxAmountForWithdrawal(wallet, this._remainingLimit, fee);
  }

  get maxRestrictedByWalletLimit(): boolean {
    return this.wallet !== undefined && maxAmountRestrictedByLimit(this.wallet, this._remainingLimit);
  }

  get isMinFeeMoreThanAvailableMax(): boolean {
    return (
      this.wallet !== undefined &&
      !this._isFreeFor(this._available) &&
      // Ignore the withdrawal limit here, because `amountError` covers it.
      isMinFeeMoreThanAvailableMax(this.wallet, undefined, this.minFee)
    );
  }

  /** Whether there is only one possible fee, so that the step for choosing it can be skipped. */
  get isFeeFixed(): boolean {
    return (this.fees?.length ?? 0) < 2 && this.minFreeAmount === undefined;
  }

  /**
   * What is wrong with the amount. `undefined` until `validateAmount` finds an error, so that the user can type in peace,
   * and again as soon as the amount is fine, for example after a deposit.
   */
  get amountError(): SendAmountValidatorError | undefined {
    return this._isAmountErrorShown ? this._findAmountError() : undefined;
  }

  validateAmount(): void {
    runInAction(() => {
      this._isAmountErrorShown = this._findAmountError() !== undefined;
    });
  }

  /** Loads the fees again when the amount or the network has changed, as soon as the user pauses typing. */
  subscribe(): Disposer {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stop = reaction(
      () => this._feeRequest && JSON.stringify({ ...this._feeRequest, addressTo: "" }),
      () => {
        clearTimeout(timer);
        timer = setTimeout(async () => this.loadFailureFlag.follow(await this._loadFees()), QUOTE_PAUSE);
      },
    );
    return () => {
      clearTimeout(timer);
      stop();
    };
  }

  /**
   * Sets the amount. The user's decision to pay a certain fee only applies to another amount if they came from the
   * confirmation, or if this is the maximum, because the fee has been deducted from it.
   */
  setAmount(amount: string | undefined): void {
    this._isPaid &&= this.isEditable || amount === this.max;
    this.amount = amount;
    this._isAmountErrorShown = false;
  }

  setFee(fee: string): void {
    this._chosenFee = fee;
    // The confirmation has no fee after a change of network. The user then pays the lowest fee of the new network.
    this._isPaid = isPositive(fee) || (this._isConfirmation && fee === "");
  }

  setHasNoCommission(hasNoCommission: boolean): void {
    this._isPaid = !hasNoCommission;
  }

  /**
   * The amount in the format that the server accepts. Links may contain ".5", or more decimals than the currency has.
   */
  protected get _plainAmount(): string | undefined {
    return this.amount && this.crypto ? formatCryptoValue(this.amount, this.crypto.decimals) : this.amount;
  }

  /** Loads the fees for the current amount, unless they are known. */
  protected async _loadFees(request = this._feeRequest): Promise<Either<unknown>> {
    const isKnown = !request || this._isFeeFinal || this._quotes.isCurrent(request);
    const answer = isKnown ? success() : await this._quotes.load(request);
    if (this._isConfirmation && this.fee !== undefined) {
      // The user sees this fee now, so it must not change any more.
      this.setFee(this.fee);
    }
    return answer;
  }

  /** Loads the fees for the maximum amount and for the current one, unless they are known. */
  protected async _refreshFees(): Promise<Either<unknown>[]> {
    // The confirmation doesn't show the maximum amount.
    const whole = this._isConfirmation ? undefined : this._createFeeRequest(this._available);
    return [await this._loadFees(whole), await this._loadFees()];
  }

  private get _remainingLimit(): string | undefined {
    return this._limits.getCurrentRemainingLimit(this.wallet?.id);
  }

  /** What the balance and the withdrawal limit allow, including the fee. */
  private get _available(): string | undefined {
    return this.wallet && getMaxAmountForWithdrawal(this.wallet, this._remainingLimit);
  }

  private get _estimates(): readonly string[] | undefined {
    return this._feeRequest && this._quotes.getFees(this._feeRequest);
  }

  /**
   * The details that the server needs to estimate the fee. If the user has entered no amount, or at least the maximum,
   * the request uses the whole available amount. The fee for the maximum is then exactly the one that was deducted from
   * it, even if the server's estimates change with every request.
   */
  private get _feeRequest(): FeeRequest | undefined {
    const { max = "0", _plainAmount: amount } = this;
    const isPart = isPositive(amount) && Number(amount) < Number(max);
    return this._createFeeRequest(isPart ? amount : this._available);
  }

  private get _isFeeFinal(): boolean {
    return this._isConfirmation && this._chosenFee !== "";
  }

  /**
   * Returns the fee that the user has chosen. If they chose it for another amount, returns the closest estimate. Until
   * the user has seen the confirmation, also does this if all estimates are lower, because the fee may come from a link
   * or be outdated.
   */
  private _findChoice(estimates: readonly string[] = []): string | undefined {
    const { _chosenFee: chosen, _isPaid: isPaid } = this;
    if (!isPositive(chosen)) {
      return estimates.find((fee) => fee === chosen);
    }
    const isTooHigh =
      !this._isConfirmation &&
      !this.isEditable &&
      estimates.length > 0 &&
      estimates.every((fee) => Number(fee) < Number(chosen));
    return isPaid && !isTooHigh ? chosen : getClosestFee(estimates, chosen);
  }

  private _getEstimates(amount: string | undefined): readonly string[] | undefined {
    const request = this._createFeeRequest(amount);
    return request && this._quotes.getFees(request);
  }

  private _createFeeRequest(amount: string | undefined): FeeRequest | undefined {
    const { addressTo, outputCurrency } = this;
    return outputCurrency && amount !== undefined
      ? { currency: outputCurrency.currency, network: outputCurrency.network, amount, addressTo }
      : undefined;
  }

  private _findAmountError(): SendAmountValidatorError | undefined {
    const { amount, fee, min, wallet, maxRestrictedByWalletLimit: isLimited } = this;
    const max = wallet && getMaxAmountForWithdrawal(wallet, this._remainingLimit, fee);
    return this._amountValidator.validate(amount, min, max, isPositive(fee), isLimited);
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
        .lte(this._available ?? "0") ?? false
    );
  }
}

function isPositive(amount: string | undefined): boolean {
  return Number(amount) > 0;
}
