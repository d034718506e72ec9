/*
 * Holds the amount and the destination of a card purchase and runs the purchase itself. `onSubmit`
 * asks the server for a payment link, waits until the app is active, and opens the link unless the
 * user has left. A rejected request ends in `buyError`, a flash message or the general error
 * display, depending on its code. The screen has to call `subscribe` when it appears and the
 * returned disposer when it goes, because that is how `onSubmit` learns that the user has left.
 */
import { BuyLinkError } from "api";
import { type Disposer, type ErrorObject, isRecord, wrap } from "common";
import { isOwnAddress, type Root, showError } from "core";
import { action, actionBound, computed, makeObservable, observableRef, runInAction } from "mobx";
import { parseAmountInput } from "../parseAmountInput";

/**
 * Why the server has rejected a purchase. `amount` is shown below the field, `modal` in a dialog with an error code for
 * the support team.
 */
export interface BuyError {
  amount?: { description: string };
  modal?: { code: number };
}

interface Place {
  address: string;
  addressNetwork: string;
  addressCurrency: string;
}

/**
 * An account with this tag gets `isBalanceHidden`.
 */
const NO_BALANCE_TAG = "buynobalance";

/** A purchase by card, from entering the amount to opening the payment provider's page. */
export class BuyLinkBindingState {
  amount?: string;
  buyError: BuyError = {};
  isLoading = false;
  private _place: Place;
  /** Whether the user has left the screen. If so, the payment page must not open any more. */
  private _isLeft = false;

  constructor(
    private readonly root: Root,
    place: Place,
    amount?: string,
  ) {
    this._place = place;
    this.amount = amount;
    // `setAmount` and `resetError` are bound because views pass them on as bare callbacks.
    // `setPlace` is not bound, so call it on the object. The type argument lets MobX accept the
    // private `_place`.
    makeObservable<this, "_place">(this, {
      amount: observableRef,
      buyError: observableRef,
      isLoading: observableRef,
      _place: observableRef,
      isDepositAllowed: computed,
      setAmount: actionBound,
      setPlace: action,
      resetError: actionBound,
    });
  }

  get isDepositAllowed(): boolean {
    const { addressCurrency } = this._place;
    return Boolean(this.root.currencyStore.getCryptoCurrency(addressCurrency)?.options.deposit_is_active);
  }

  /**
   * Also guards `onSubmit`, not just the button. `isOwnAddress` is checked here so that coins are
   * never bought for an address that fails this check.
   */
  get disabled(): boolean {
    const { amount, isLoading, root, _place: place } = this;
    return !amount || amount === "0" || isLoading || !isOwnAddress(root, place);
  }

  get isBalanceHidden(): boolean {
    return Boolean(this.root.accountStore.account?.tags?.includes(NO_BALANCE_TAG));
  }

  /**
   * Clears the flag again, so that the same object works when the user comes back to the screen.
   */
  subscribe(): Disposer {
    this._isLeft = false;
    return () => {
      this._isLeft = true;
    };
  }

  /**
   * Any edit removes the old error. Text that `parseAmountInput` gives no value for leaves the
   * amount as it was: with "12" in the field, such an edit keeps "12". `undefined` clears the
   * field.
   */
  setAmount(amount: string | undefined): void {
    this.buyError = {};
    this.amount = amount === undefined ? undefined : (parseAmountInput(amount) ?? this.amount);
  }

  setPlace(place: Place): void {
    this._place = place;
  }

  resetError(): void {
    this.buyError = {};
  }

  /** Opens the payment provider's page, and remembers which screen to return to afterwards. */
  readonly onSubmit = async (): Promise<void> => {
    // Nothing is awaited between this check and `_setLoading(true)`, so a second press finds
    // `isLoading` set and stops here.
    if (this.disabled) {
      return;
    }
    this.resetError();
    this._setLoading(true);
    const { appWindowState, postBrowserReturnService, tovrinWalletJsonRpcClient, webBrowser } = this.root;
    // Read before the request, so a later `setPlace` can't change what is sent.
    const { address, addressNetwork, addressCurrency } = this._place;
    const answer = await tovrinWalletJsonRpcClient.call("wallets.deposit.create_link", {
      currency: addressCurrency,
      provider: "moonpay",
      address,
      network: addressNetwork,
      amount: this.amount,
    });
    // The user may have switched to another app during the request. The page is opened only once
    // this app is active again.
    await appWindowState.untilActive();
    // Checked after both waits, since the user can leave during either. The answer is dropped,
    // even if it is an error.
    if (this._isLeft) {
      this._setLoading(false);
      return;
    }
    if (answer.success) {
      const opened = await wrap(() => webBrowser.open(answer.right.link, { createWindow: false }));
      if (opened.success) {
        await postBrowserReturnService.handlePostBrowserMessage();
      } else {
        showError(this.root, opened.left);
      }
    } else {
      this._showError(answer.left);
    }
    this._setLoading(false);
  };

  /**
   * The order matters. The two forbidden codes must be handled first, or the general `code in
   * BuyLinkError` test would show them in the dialog. An invalid amount without usable `data`
   * falls through to that test too.
   */
  private _showError(error: ErrorObject): void {
    const { flashMessage, localization } = this.root;
    // A body that isn't a record leaves `code` undefined, which leads to the last branch.
    const { code, data } = isRecord(error.body) ? error.body : {};
    const isForbidden = code === BuyLinkError.DepositForbidden || code === BuyLinkError.InvalidDepositIp;
    if (isForbidden) {
      flashMessage.showMessage({
        title: localization.getTranslation("error.buyCrypto.DepositForbidden"),
        variant: "danger",
      });
    } else if (code === BuyLinkError.InvalidDepositAmount && isRecord(data)) {
      this._setError({ amount: { description: this._describeLimits(data) } });
    } else if (typeof code === "number" && code in BuyLinkError) {
      this._setError({ modal: { code } });
    } else {
      showError(this.root, error);
    }
  }

  /** Returns a text in which each limit is a link. Pressing the link enters the limit as the amount. */
  private _describeLimits({ min_coin, max_coin }: Record<string, unknown>): string {
    // A limit of 20 becomes "[20](20)", which `BuyAmountInput` shows as a link that enters 20. A
    // missing or zero limit stays falsy and counts as no limit.
    const [min, max] = [min_coin, max_coin].map((limit) => limit && `[${limit}](${limit})`);
    // With a minimum of 20 and no maximum, the key is "error.buyCrypto.Limits.Min". With neither
    // limit, the text says that the deposit is forbidden.
    const key = min
      ? max
        ? "error.buyCrypto.Limits"
        : "error.buyCrypto.Limits.Min"
      : max
        ? "error.buyCrypto.Limits.Max"
        : "error.buyCrypto.DepositForbidden";
    return this.root.localization.executeTemplate(key, {
      min: min ? String(min) : undefined,
      max: max ? String(max) : undefined,
      currency: this._place.addressCurrency,
    });
  }

  private _setError(error: BuyError): void {
    runInAction(() => {
      this.buyError = error;
    });
  }

  /**
   * Needs its own action because `onSubmit` also calls it after an `await`, where an action around
   * the first part would no longer apply.
   */
  private _setLoading(isLoading: boolean): void {
    runInAction(() => {
      this.isLoading = isLoading;
    });
  }
}
