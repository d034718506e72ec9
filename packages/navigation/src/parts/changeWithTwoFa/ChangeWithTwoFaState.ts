import type { OpaqueId } from "api";
import { CANCELLATION_ERROR, type Either, type ErrorObject, error, UNKNOWN_ERROR } from "common";
import { type Root, showError, type TextKey } from "core";
import { action, makeObservable, observable, runInAction, when } from "mobx";

/**
 * Returns false once the user has cancelled the change or left its screen. Call this before each step of the change,
 * such as a request or a fingerprint prompt.
 */
export type IsStillWanted = () => boolean;

export interface Outcome<Result> {
  /**
   * Called when the change was made, for example to open the next screen. Not called if the user has left the screen.
   * Omit it if something else opens the next screen.
   */
  onDone?(result: Result): void;
  /** Returns true if it has handled the error. Otherwise, the app shows the error to the user. */
  onError?(error: ErrorObject): boolean;
  /** Tells the user that the answer was lost. By default, the text is about a change of the settings. */
  unansweredText?: TextKey;
  /** Tells users who have left the screen that the change was made. By default, they get no message. */
  doneText?: TextKey;
}

/** The state of the screen where the user makes the change. It's "covered" while another screen is on top of it. */
type ScreenState = "visible" | "covered" | "closed";

/** Sends a change to the server, one attempt at a time, and stores what the user needs to know about the result. */
export class ChangeWithTwoFaState<Result> {
  isSending = false;
  private _errorText?: string = undefined;
  private _screen: ScreenState = "visible";
  private _cancellations = 0;

  constructor(
    private readonly root: Pick<
      Root,
      | "accountStore"
      | "criticalErrorState"
      | "errorParser"
      | "flashMessage"
      | "connectionCheck"
      | "translation"
    >,
    /** The callbacks from the latest render of the screen. */
    public outcome: Outcome<Result>,
  ) {
    makeObservable<this, "_errorText" | "_screen">(this, {
      isSending: observable,
      _errorText: observable,
      _screen: observable,
      setScreenState: action,
    });
  }

  readonly getError = (): string | undefined => this._errorText;

  readonly resetError = (): void => this._showError();

  setScreenState(screen: ScreenState): void {
    this._screen = screen;
    if (screen !== "visible") {
      this.cancel();
    }
  }

  /** Cancels everything that the user has started but that hasn't been sent yet. */
  readonly cancel = (): void => {
    this._cancellations += 1;
  };

  /** Call this when the user starts a change. Returns a function that reports whether they still want it. */
  readonly begin = (): IsStillWanted => {
    const cancellations = this._cancellations;
    return () => this._cancellations === cancellations;
  };

  /**
   * Sends an attempt, unless another one is still running or the user has left the screen. If the attempt returns a
   * cancellation, the user sees no result.
   */
  async send(attempt: (isStillWanted: IsStillWanted) => Promise<Either<Result>>): Promise<void> {
    if (this.isSending || this._screen !== "visible") {
      return;
    }
    runInAction(() => {
      this.isSending = true;
      this._errorText = undefined;
    });
    const accountId = this.root.accountStore.account?.id;
    const sent = this._explain(await attempt(this.begin()));
    runInAction(() => {
      this.isSending = false;
    });
    if (!sent.success && sent.left.kind === CANCELLATION_ERROR) {
      return;
    }
    // If another screen covers this one, show the result when the user comes back.
    await when(() => this._screen !== "covered");
    this._showResult(sent, accountId);
  }

  private _showResult(sent: Either<Result>, accountId: OpaqueId | undefined): void {
    if (this._screen === "closed") {
      // Another user may have signed in since. They must not see the result.
      if (accountId === this.root.accountStore.account?.id) {
        this.root.connectionCheck.reloadScreens();
        if (!sent.success) {
          showError(this.root, sent.left, { isPrivate: true });
        } else if (this.outcome.doneText) {
          this.root.flashMessage.showMessage({
            title: this.outcome.doneText,
            variant: "success",
            isPrivate: true,
          });
        }
      }
    } else if (sent.success) {
      this.outcome.onDone?.(sent.right);
    } else if (!this.outcome.onError?.(sent.left)) {
      this._showError(this.root.errorParser.describe(sent.left).summary);
    }
  }

  /** If the answer was lost, replaces the error with one that tells the user so. */
  private _explain(sent: Either<Result>): Either<Result> {
    if (sent.success || sent.left.unansweredCall !== "sent" || sent.left.kind === CANCELLATION_ERROR) {
      return sent;
    }
    const { unansweredText = "errors.unansweredChange" } = this.outcome;
    const description = this.root.translation.strings[unansweredText];
    return error({ kind: UNKNOWN_ERROR, description, unansweredCall: "sent" });
  }

  private _showError(text?: string): void {
    runInAction(() => {
      this._errorText = text;
    });
  }
}
