import { CommonErrorCode, type CryptoCurrency, type NetworkEntry, type Wallet } from "api";
import { COMMON_ERROR_TO_LOCALE, type Either, success, toFiniteBigNumber } from "common";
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
  toCurrencyDescriptionFromCrypto,
} from "core";
import { action, actionBound, computed, makeObservable, observableRef, runInAction } from "mobx";
import { AmountAndFeeState } from "./AmountAndFeeState";

export type ConfirmationParams = RouteParams<"PROMPT_CONFIRMATION_TO_SEND_CRYPTO_ROUTE">;

/** The route parameters that the screens for sending money pass on to each other. Most of them are missing at first. */
export type SendRouteParams = Pick<ConfirmationParams, "walletId"> &
  Partial<ConfirmationParams> & { isEditable?: boolean };

/** Links can contain this text instead of a network. */
const NO_NETWORK = "undefined";

/**
 * A withdrawal that the user is preparing. The form, its individual steps and the confirmation all use this view model.
 * It contains the details of the withdrawal, and checks whether the user can continue.
 */
export class PromptOutputAddressBindingState extends AmountAndFeeState {
  addressTo = "";
  comment = "";
  addressToError?: SendAddressValidatorError = undefined;
  /** Whether this currency can't be sent at the moment. */
  isUnavailable = false;
  isSubmitting = false;
  /** Whether the comment field of the phone's form is expanded. */
  isCommentShown = false;
  private _params: SendRouteParams;
  private readonly _addressValidator: SendAddressValidator;
  readonly loadFailureFlag = new LoadFailureFlag(() => !this.isLoaded);

  constructor(root: Root, params: SendRouteParams) {
    super(root);
    this._addressValidator = new SendAddressValidator(root);
    this._params = params;
    makeObservable<this, "_params" | "_applyParams">(this, {
      addressTo: observableRef,
      comment: observableRef,
      addressToError: observableRef,
      isUnavailable: observableRef,
      isSubmitting: observableRef,
      isCommentShown: observableRef,
      _params: observableRef,
      outputCurrency: computed,
      _applyParams: action,
      setParams: action,
      setAddressTo: actionBound,
      setComment: actionBound,
      toggleComment: actionBound,
    });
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

  get outputCurrency(): NetworkEntry | undefined {
    return this._namedEntry ?? (this.crypto && getDefaultInOutCurrency(this.crypto, "out"));
  }

  get networkShown(): boolean {
    return this.crypto !== undefined && isNetworkShown(this.crypto, "out");
  }

  get networkChangeEnabled(): boolean {
    return this.crypto !== undefined && isNetworkChangePossible(this.crypto, "out");
  }

  get isBlockchainComment(): boolean {
    return this.outputCurrency?.allow_comment ?? false;
  }

  get minFreeAmount(): string | undefined {
    const { minFreeWithdrawAmount: linked } = this._params;
    if (linked) {
      return toFiniteBigNumber(linked)?.gt(0) ? linked : undefined;
    }
    return this.crypto?.options.min_free_withdrawal_amount ?? undefined;
  }

  /** The parameters for the next step. */
  get params(): ConfirmationParams & Pick<SendRouteParams, "isEditable"> {
    const { wallet, outputCurrency, addressTo, comment } = this;
    return {
      ...this._params,
      ...(outputCurrency && getDefaultAddressParams(outputCurrency)),
      currency: wallet?.currency ?? "",
      addressTo,
      amount: this._plainAmount,
      comment: comment.trim() || undefined,
      fee: this.fee,
    } as ConfirmationParams;
  }

  /**
   * The parameters to save in the route of this step, for when the user comes back. Leaves out a fee that the app has
   * chosen, because the form would then treat it as the user's choice.
   */
  get draft(): PromptOutputAddressBindingState["params"] {
    return { ...this.params, fee: this._chosenFee || undefined };
  }

  /**
   * Call this when the parameters of the route change. The form keeps the user's input, unless the parameters contain
   * something new.
   */
  setParams(params: SendRouteParams): void {
    const { _params: before, params: known } = this;
    this._params = params;
    const names = ["addressTo", "amount", "comment", "fee", "addressNetwork", "addressCurrency"] as const;
    if (names.some((name) => params[name] !== before[name] && params[name] !== known[name])) {
      this._applyParams(params);
    }
  }

  setAddressTo(addressTo: string): void {
    this.addressTo = addressTo.trim();
    this.addressToError = undefined;
  }

  setComment(comment: string): void {
    this.comment = comment;
  }

  toggleComment(): void {
    this.isCommentShown = !this.isCommentShown;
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
    const [fees] = await Promise.all([
      this._refreshFees(),
      this.addressTo && this.validateAddressTo(),
      wallet && fiat && currenciesRateStore.refreshRate(wallet.currency, fiat),
    ]);
    this.loadFailureFlag.follow(...results, ...fees);
  };

  /** Loads what the confirmation needs. The form has already checked the address and set the fee. */
  readonly refreshConfirmation = async (): Promise<void> => {
    this.loadFailureFlag.clear();
    const results = await Promise.all([
      this.root.currencyStore.refreshCryptoCurrencies(),
      this.root.walletStore.refreshWallets(),
      this._chosenFee === "" ? this._checkNewNetwork() : success(),
    ]);
    this.loadFailureFlag.follow(...results);
  };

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
    if (!this.addressTo) {
      return;
    }
    await this.validateAddressTo();
    if (this.addressToError === undefined) {
      this.loadFailureFlag.follow(await this._loadFees());
    }
  };

  /**
   * Resolves with the parameters for the next step, or with `undefined` if the user can't continue yet. The user can
   * continue even if the app couldn't check the address or estimate the fee, because the server does both again before
   * sending.
   */
  readonly submit = async (): Promise<ConfirmationParams | undefined> => {
    if (this.isSubmitting || !this.wallet || !this.outputCurrency) {
      return undefined;
    }
    this._setSubmitting(true);
    const { params } = this;
    await Promise.all([this.validateAddressTo(), this._loadFees()]);
    this.validateAmount();
    this._setSubmitting(false);
    // If the user has kept typing in the meantime, they aren't ready to continue, and their changes haven't been
    // checked.
    const isChanged = JSON.stringify({ ...params, fee: "" }) !== JSON.stringify({ ...this.params, fee: "" });
    const isAddressValid = this.addressToError === undefined && !this.isUnavailable;
    return isAddressValid && this.amountError === undefined && !isChanged ? this.params : undefined;
  };

  /** The message to show if this currency can't be sent at the moment. */
  get unavailableText(): string | undefined {
    const key = COMMON_ERROR_TO_LOCALE[CommonErrorCode.CurrencyActionUnavailable];
    return this.isUnavailable && key ? this.root.localization.getTranslation(key) : undefined;
  }

  private get _baseFiat(): string | undefined {
    return this.root.accountStore.account?.base_fiat;
  }

  private get _namedEntry(): NetworkEntry | undefined {
    return findNetworkEntry(this.crypto, "out", this._params);
  }

  private _applyParams({ addressTo = "", amount, comment = "", fee }: SendRouteParams): void {
    this.setAddressTo(addressTo);
    this.setAmount(amount);
    this.setComment(comment);
    this.isCommentShown ||= comment !== "";
    // If the route has no fee, discard the one that the user chose for an earlier payment.
    this.setFee(fee ?? "");
  }

  /** Checks the address and selects the lowest fee after the user has changed the network in the confirmation. */
  private async _checkNewNetwork(): Promise<Either<unknown>> {
    const [fees] = await Promise.all([this._loadFees(), this.validateAddressTo()]);
    this.setFee(this._chosenFee || this.minFee || "");
    return fees;
  }

  private _replaceUnknownNetwork(): void {
    const { addressNetwork } = this._params;
    if (this.outputCurrency && addressNetwork && addressNetwork !== NO_NETWORK && !this._namedEntry) {
      const entry = getDefaultAddressParams(this.outputCurrency);
      this.root.flashMessage.showMessage({ title: "error.cantFindNetwork", variant: "danger" });
      this.setFee("");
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
