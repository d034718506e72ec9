import { CANCELLATION_ERROR, type Either, type ErrorObject, error, UNKNOWN_ERROR } from "common";
import { type Root, showError, type TextKey } from "core";
import { action, actionBound, makeObservable, observable, runInAction, when } from "mobx";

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
  /**
   * Returns true if it has handled the error. Otherwise, the app shows the error to the user. If `wasUnanswered` is
   * true, the answer to an earlier attempt was lost, and that attempt may have made the change.
   */
  onError?(error: ErrorObject, wasUnanswered: boolean): boolean;
  /** Tells the user that the answer was lost. By default, the text is about a change of the settings. */
  unansweredText?: TextKey;
  /** Whether something else will show the result to users who have left the screen. */
  isResultShownElsewhere?: boolean;
  /** Called if the user has left the screen and it is unknown whether the change was made. */
  onLeftUnanswered?(): void;
}

/** Sends a change to the server, one attempt at a time, and stores what the user needs to know about the result. */
export class ChangeWithTwoFaState<Result> {
  isSending = false;
  /**
   * If true, the answer to an earlier attempt was lost, and the change may have been made. Stays true until an attempt
   * succeeds.
   */
  isUnanswered = false;
  /** If true, the app has been left or locked, and someone else may now be looking at the screen. */
  wasAppLeft = false;
  /** Whether the app has asked for a fingerprint by itself since the user opened the screen or came back to it. */
  hasAskedForFingerprint = false;
  /** Whether the app has requested a Telegram code by itself. */
  hasRequestedCode = false;
  private _errorText?: string = undefined;
  private _next?: () => Promise<void>;
  /**
   * Whether the screen of this change is visible. If another screen covers it, the app doesn't handle the result until
   * the user returns or this screen closes.
   */
  private _isShown = true;
  /** Whether the user has left the screen for good. */
  private _isLeft = false;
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
    /** The callbacks of the screen that currently uses this state. */
    public outcome: Outcome<Result>,
  ) {
    makeObservable<this, "_errorText" | "_isShown" | "_isLeft">(this, {
      isSending: observable,
      isUnanswered: observable,
      _errorText: observable,
      _isShown: observable,
      _isLeft: observable,
      setShown: actionBound,
      prepareLayoutChange: action,
      leave: action,
    });
  }

  readonly getError = (): string | undefined => this._errorText;

  readonly resetError = (): void => this._showError();

  setShown(isShown: boolean): void {
    this._isShown = isShown;
    this._isLeft &&= !isShown;
    if (!isShown) {
      this.hasAskedForFingerprint = false;
      this.cancel();
    }
  }

  /** Call this when the layout changes, before the new layout's screen takes over this state. */
  prepareLayoutChange(): void {
    this._isShown = false;
  }

  leave(): void {
    this._isShown = false;
    this._isLeft = true;
    this.cancel();
    if (this.isUnanswered) {
      this.outcome.onLeftUnanswered?.();
    }
  }

  /** Cancels everything that the user has started but that hasn't been sent yet. */
  readonly cancel = (): void => {
    this._cancellations += 1;
    this._next = undefined;
  };

  /** Call this when the user starts a change. Returns a function that reports whether they still want it. */
  readonly begin = (): IsStillWanted => {
    const cancellations = this._cancellations;
    return () => this._cancellations === cancellations;
  };

  /**
   * Sends an attempt. If another attempt is still running, the new one is dropped. With `waits`, the new one waits
   * instead, and is only sent if the server rejects the running one.
   */
  async send(
    attempt: (isStillWanted: IsStillWanted) => Promise<Either<Result>>,
    { waits = false } = {},
  ): Promise<void> {
    if (!this._isShown) {
      return;
    }
    if (this.isSending) {
      this._next = waits ? () => this.send(attempt) : this._next;
      return;
    }
    runInAction(() => {
      this.isSending = true;
      this._errorText = undefined;
    });
    const accountId = this.root.accountStore.account?.id;
    const sent = this._explain(await attempt(this.begin()));
    const next = this._next;
    this._next = undefined;
    runInAction(() => {
      this.isSending = false;
      this.isUnanswered &&= !sent.success;
    });
    await when(() => this._isShown || this._isLeft);
    if (!this._isShown) {
      // Another user may have signed in since. They must not see the result.
      if (!this.outcome.isResultShownElsewhere && accountId === this.root.accountStore.account?.id) {
        this._showResultElsewhere(sent);
      }
    } else if (sent.success) {
      this.outcome.onDone?.(sent.right);
    } else if (next && sent.left.unansweredCall === undefined) {
      await next();
    } else {
      this._fail(sent.left);
    }
  }

  /**
   * Shows the result to a user who has left the screen. Reloads the current screen, and shows a message if the change
   * has failed.
   */
  private _showResultElsewhere(sent: Either<Result>): void {
    if (!sent.success && sent.left.kind === CANCELLATION_ERROR) {
      // Show nothing, because the user has cancelled the change or is signing out.
      return;
    }
    this.root.connectionCheck.reloadScreens();
    if (!sent.success) {
      showError(this.root, sent.left, { isPrivate: true });
      if (sent.left.unansweredCall === "sent") {
        this.outcome.onLeftUnanswered?.();
      }
    }
  }

  private _fail(error: ErrorObject): void {
    if (error.kind === CANCELLATION_ERROR || this.outcome.onError?.(error, this.isUnanswered)) {
      return;
    }
    if (error.unansweredCall === "sent") {
      runInAction(() => {
        this.isUnanswered = true;
      });
    }
    this._showError(this.root.errorParser.describe(error).summary);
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
