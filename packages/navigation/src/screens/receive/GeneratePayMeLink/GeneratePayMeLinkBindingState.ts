import type { PayLink } from "api";
import { TIMEOUT_ERROR } from "common";
import {
  createJsonRpcTimeoutErrorMessage,
  isOutcomeUnknown,
  isOwnAddress,
  LoadFailureFlag,
  type Root,
  showError,
} from "core";
import { actionBound, computed, makeObservable, observableRef, runInAction } from "mobx";
import { parseAmountInput } from "../parseAmountInput";

const CODE = /^[a-zA-Z0-9]*$/;
const NO_AMOUNT = "0";

/** A pay-me link, which other people can use to send money to an address. It has a code and an optional amount. */
export class GeneratePayMeLinkBindingState {
  /** The code in the text field. */
  link = "";
  amount: string;
  error?: string = undefined;
  isAvailableEdit = false;
  isSaving = false;
  private _saved?: PayLink = undefined;
  /** Whether the app knows if the address already has a link. */
  private _isLoaded = false;
  readonly loadFailureFlag = new LoadFailureFlag(() => !this._isLoaded || this.isOwnAddress === undefined);

  constructor(
    private readonly root: Root,
    private readonly _address: string,
    private readonly _currency: string,
    amount = NO_AMOUNT,
  ) {
    this.amount = amount || NO_AMOUNT;
    makeObservable<this, "_saved" | "_isLoaded">(this, {
      link: observableRef,
      amount: observableRef,
      error: observableRef,
      isAvailableEdit: observableRef,
      isSaving: observableRef,
      _saved: observableRef,
      _isLoaded: observableRef,
      currency: computed,
      setLink: actionBound,
      setAmount: actionBound,
      onMakeAvailableEdit: actionBound,
    });
  }

  /** The code that the server has saved. Share this one instead of `link`, which the user may still be editing. */
  get savedLink(): string | undefined {
    return this._saved?.code;
  }

  get currency() {
    const { currencyStore } = this.root;
    return currencyStore
      .getCryptoCurrencies()
      ?.find(({ options }) => options.currencies_in.some(({ currency }) => currency === this._currency));
  }

  /** `undefined` until the wallets have been loaded. */
  get isOwnAddress(): boolean | undefined {
    return isOwnAddress(this.root, { address: this._address, addressCurrency: this._currency });
  }

  /**
   * Whether the link can be saved. The address has to belong to the user. Saving replaces an existing link of the
   * address, which the user may have given to others, so the form has to load and show that link first.
   */
  get canSave(): boolean {
    return this._isLoaded && this.isOwnAddress === true;
  }

  private get _hasUnsavedText(): boolean {
    const { link, amount } = this;
    const isChanged = link !== (this._saved?.code ?? "") || amount !== (this._saved?.amount ?? NO_AMOUNT);
    return this.isAvailableEdit && isChanged;
  }

  setLink(text: string): void {
    this.error = undefined;
    if (CODE.test(text)) {
      this.link = text;
    }
  }

  /**
   * Sets the link's amount, or removes the amount if `text` is empty or `undefined`. Changing the amount also starts
   * editing, which lets the user save the link.
   */
  setAmount(text: string | undefined): void {
    this.error = undefined;
    const { amount } = this;
    this.amount = text ? (parseAmountInput(text) ?? amount) : NO_AMOUNT;
    this.isAvailableEdit ||= this.amount !== amount;
  }

  onMakeAvailableEdit(): void {
    this.isAvailableEdit = true;
  }

  readonly onSaveName = async (): Promise<void> => {
    const problem = this._findProblem();
    if (problem !== undefined || this.isSaving || !this.canSave) {
      this._setError(problem);
      return;
    }
    this._setSaving(true);
    const { errorParser, tovrinWalletJsonRpcClient: client } = this.root;
    const { _address: address, _currency: currency, link: code, amount } = this;
    const saved = this._saved
      ? await client.call("addresses.pay_links.update", { id: this._saved.id, code, amount })
      : await client.call("addresses.pay_links.create", { address, currency, code, amount });
    this._setSaving(false);
    if (saved.success) {
      this._applyLink(saved.right.link);
    } else {
      this._setError(errorParser.describe(saved.left).summary);
    }
  };

  /** Fills in a new code from the server, unless the user has typed something in the meantime. */
  readonly generateLink = async (): Promise<void> => {
    const { link } = this;
    const answer = await this.root.tovrinWalletJsonRpcClient.call("addresses.pay_links.code.generate", {});
    if (this.link !== link) {
      return;
    }
    if (answer.success) {
      runInAction(() => {
        this.error = undefined;
        this.link = answer.right.code;
      });
    } else {
      showError(this.root, answer.left);
    }
  };

  readonly refresh = async (): Promise<void> => {
    this.loadFailureFlag.clear();
    const { currencyStore, sentryLog, tovrinWalletJsonRpcClient, walletStore } = this.root;
    const owner = Promise.all([walletStore.refreshWallets(), currencyStore.refreshCryptoCurrencies()]);
    const method = "addresses.pay_links.get";
    const params = { currency: this._currency, address: this._address };
    const answer = await tovrinWalletJsonRpcClient.call(method, params);
    if (!answer.success && answer.left.kind === TIMEOUT_ERROR) {
      sentryLog.write(createJsonRpcTimeoutErrorMessage(method, params));
    }
    if (answer.success && answer.right.link && !this.isSaving) {
      this._update(answer.right.link);
    } else if (!this._saved) {
      this.onMakeAvailableEdit();
    }
    // The server may also answer with an error if the address has no link.
    if (answer.success || !isOutcomeUnknown(answer.left)) {
      runInAction(() => {
        this._isLoaded = true;
      });
    }
    this.loadFailureFlag.follow(answer, ...(await owner));
  };

  private _findProblem(): string | undefined {
    const { localization } = this.root;
    if (this.link === "") {
      return localization.getTranslation("sendCrypto.validation.addressShouldBeNonEmpty");
    }
    const min = this.currency?.options.min_withdrawal_amount;
    return min !== undefined && Number(this.amount) > 0 && Number(this.amount) < Number(min)
      ? localization.executeTemplate("sendCrypto.validation.amountShouldBeMoreThanMin", {
          min,
          currency: this._currency,
        })
      : undefined;
  }

  /** Stores the link from the server, but keeps the user's unsaved changes. */
  private _update(link: PayLink): void {
    if (!this._hasUnsavedText) {
      this._applyLink(link);
      return;
    }
    runInAction(() => {
      if (!this._saved) {
        // If the user has only typed an amount so far, fill in the code of the existing link.
        this.link ||= link.code;
      }
      this._saved = link;
    });
  }

  private _applyLink(link: PayLink): void {
    runInAction(() => {
      this._saved = link;
      this.link = link.code;
      this.amount = link.amount || NO_AMOUNT;
      this.error = undefined;
      this.isAvailableEdit = false;
    });
  }

  private _setSaving(isSaving: boolean): void {
    runInAction(() => {
      this.isSaving = isSaving;
    });
  }

  private _setError(error: string | undefined): void {
    runInAction(() => {
      this.error = error;
    });
  }
}
