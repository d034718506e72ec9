import type { CryptoCurrency, NetworkEntry, Wallet } from "api";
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
import { FeeQuotes, type FeeRequest, getLowestFee, getRecommendedFee } from "./FeeQuotes";
import { SendAmountValidator, type SendAmountValidatorError } from "./SendAmountValidator";

const QUOTE_PAUSE = 500;

/**
 * The amount of a withdrawal and its network fee. This is one class because each depends on the other: the server
 * estimates the fee for an amount, and the maximum amount is what remains after the fee.
 */
export abstract class AmountAndFeeState {
  amount?: string = undefined;
  private _isAmountErrorShown = false;
  /**
   * The fee that the user has chosen, or that the route contains. Empty if the app chooses the fee. The server's
   * estimates change all the time, but a chosen fee stays the same. If it has become too low, the server rejects the
   * payment and demands a new fee.
   */
  protected _chosenFee = "";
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

  constructor(protected readonly root: Root) {
    this._quotes = new FeeQuotes(root);
    this._limits = new WalletLimitHelper(root);
    makeObservable<this, "_isAmountErrorShown" | "_chosenFee">(this, {
      amount: observableRef,
      _isAmountErrorShown: observableRef,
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
    return this.isEnoughAmountForFreeSend && !isPositive(this.fee);
  }

  /** "0" if sending is free, `undefined` while the fee is unknown. */
  get fee(): string | undefined {
    const { recommendedFee } = this;
    if (this._chosenFee) {
      return this._chosenFee;
    }
    if (this.isEnoughAmountForFreeSend || this._estimates?.length === 0) {
      return "0";
    }
    return recommendedFee !== undefined && this._isAffordable(recommendedFee) ? recommendedFee : this.minFee;
  }

  get total(): string {
    return (toFiniteBigNumber(this.amount || "0")?.plus(this.fee ?? 0) ?? 0).toFixed();
  }

  get isMoreThanBalance(): boolean {
    return this.wallet !== undefined && (toFiniteBigNumber(this.total)?.gt(this.wallet.total) ?? false);
  }

  get min(): string {
    return this.crypto?.options.min_withdrawal_amount || "0";
  }

  /** The available amount, minus the fee that the user has chosen. If they haven't chosen one, minus the lowest fee. */
  get max(): string | undefined {
    const { wallet, _available: available } = this;
    const lowestFee = this._isFreeFor(available) ? "0" : getLowestFee(this._getEstimates(available) ?? []);
    return wallet && getMaxAmountForWithdrawal(wallet, this._remainingLimit, this._chosenFee || lowestFee);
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
   * What is wrong with the amount. This is `undefined` until `validateAmount` finds an error, so that the user can type
   * in peace. The error disappears as soon as the amount is fine, for example after a deposit.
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
   * Sets the amount and lets the app choose the fee again, because sending the new amount may be free. The user's own
   * choice is kept in two cases: if they came from the confirmation, or if they enter the maximum amount, because the
   * chosen fee has already been deducted from the maximum.
   */
  setAmount(amount: string | undefined): void {
    const isFeeKept = isPositive(this._chosenFee) && (this.isEditable || amount === this.max);
    if (!isFeeKept) {
      this._chosenFee = "";
    }
    this.amount = amount;
    this._isAmountErrorShown = false;
  }

  setFee(fee: string): void {
    this._chosenFee = fee;
  }

  setHasNoCommission(hasNoCommission: boolean): void {
    this._chosenFee = hasNoCommission ? "0" : (this.recommendedFee ?? "");
  }

  /**
   * The amount in the format that the server accepts. Links may contain ".5", or more decimals than the currency has.
   */
  protected get _plainAmount(): string | undefined {
    return this.amount && this.crypto ? formatCryptoValue(this.amount, this.crypto.decimals) : this.amount;
  }

  /** Loads the fees for the current amount, unless they are known. */
  protected async _loadFees(request = this._feeRequest): Promise<Either<unknown>> {
    const isKnown = !request || this._quotes.isCurrent(request);
    const answer = isKnown ? success() : await this._quotes.load(request);
    const highest = this.fees?.at(-1);
    if (!this.isEditable && highest !== undefined && Number(this._chosenFee) > Number(highest)) {
      // A link can suggest any fee, but the user must not pay more than necessary because of it.
      this.setFee(highest);
    }
    return answer;
  }

  /** Loads the fees for the maximum amount and for the current one, unless they are known. */
  protected async _refreshFees(): Promise<Either<unknown>[]> {
    return [await this._loadFees(this._createFeeRequest(this._available)), await this._loadFees()];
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
   * The request for the fees of the current amount. If the user has entered no amount, or at least the maximum, this
   * requests the fees for everything that is available. `max` is calculated from the same answer, so the maximum and
   * its fee add up exactly, even if the server's estimates change with every request.
   */
  private get _feeRequest(): FeeRequest | undefined {
    const { max = "0", _plainAmount: amount } = this;
    const isPart = isPositive(amount) && Number(amount) < Number(max);
    return this._createFeeRequest(isPart ? amount : this._available);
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
