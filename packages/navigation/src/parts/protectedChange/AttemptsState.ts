import { CANCELLATION_ERROR, type Either, type ErrorObject, UNKNOWN_ERROR } from "common";
import { type Root, showError } from "core";
import { action, actionBound, makeObservable, observable, runInAction, when } from "mobx";

/** Whether the user has stayed with what he has begun. To be asked before each step of it. */
export type IsStillWanted = () => boolean;

export interface Outcome<Result> {
  /** Leads on, unless something else does. */
  onDone?(result: Result): void;
  /** Gives true for an error that it sees to itself. The others are shown. */
  onError?(error: ErrorObject): boolean;
  /** Whether something else tells who has left how it ended. */
  isResultShownElsewhere?(): boolean;
  /** The user has left, and nobody knows whether the change was made. */
  onLeftUnanswered?(): void;
}

/** Sends a change, one attempt at a time, and keeps what the user has to know of the attempts. */
export class AttemptsState<Result> {
  isSending = false;
  /** An attempt had no answer. Whether the change was made, nobody knows until a later one succeeds. */
  isUnanswered = false;
  /** The app was left or locked meanwhile: somebody else may see the screen now. */
  wasAppLeft = false;
  private _errorText?: string = undefined;
  private _next?: () => Promise<void>;
  /** What comes in while the user is on another screen leads him nowhere, unless he comes back to this one. */
  private _isShown = true;
  /** He won't come back to it. */
  private _isLeft = false;
  private _cancellations = 0;

  constructor(
    private readonly root: Pick<
      Root,
      | "accountStore"
      | "criticalErrorState"
      | "errorParser"
      | "flashMessage"
      | "foregroundCheck"
      | "translation"
    >,
    /** As the screen wants it that shows the attempts now. */
    public outcome: Outcome<Result>,
  ) {
    makeObservable<this, "_errorText" | "_isShown" | "_isLeft">(this, {
      isSending: observable,
      isUnanswered: observable,
      _errorText: observable,
      _isShown: observable,
      _isLeft: observable,
      setShown: actionBound,
      turn: action,
      leave: action,
    });
  }

  readonly getError = (): string | undefined => this._errorText;

  readonly resetError = (): void => this._showError();

  setShown(isShown: boolean): void {
    this._isShown = isShown;
    this._isLeft &&= !isShown;
    if (!isShown) {
      this.cancel();
    }
  }

  /** The other layout's screen is about to take over. */
  turn(): void {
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

  /** Nothing more goes out of what he has begun, not even when he comes back. */
  readonly cancel = (): void => {
    this._cancellations += 1;
    this._next = undefined;
  };

  /** For the steps of what the user begins now. */
  readonly begin = (): IsStillWanted => {
    const cancellations = this._cancellations;
    return () => this._cancellations === cancellations;
  };

  /** While an attempt runs, another does nothing, or waits to take its place if that fails. */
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
    const sent = await attempt(this.begin());
    const next = this._next;
    this._next = undefined;
    runInAction(() => {
      this.isSending = false;
      this.isUnanswered &&= !sent.success;
    });
    await when(() => this._isShown || this._isLeft);
    if (!this._isShown) {
      // It doesn't concern another user.
      if (!this.outcome.isResultShownElsewhere?.() && accountId === this.root.accountStore.account?.id) {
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

  /** Who has left learns all the same how it ended: from what he sees by then, or from a message. */
  private _showResultElsewhere(sent: Either<Result>): void {
    if (!sent.success && sent.left.kind === CANCELLATION_ERROR) {
      // He has called it off, or is signing out.
      return;
    }
    this.root.foregroundCheck.reloadScreens();
    if (!sent.success) {
      showError(this.root, this._explain(sent.left));
      if (sent.left.unansweredCall === "sent") {
        this.outcome.onLeftUnanswered?.();
      }
    }
  }

  private _fail(error: ErrorObject): void {
    // Nothing was sent.
    if (error.kind === CANCELLATION_ERROR || this.outcome.onError?.(error)) {
      return;
    }
    if (error.unansweredCall === "sent") {
      runInAction(() => {
        this.isUnanswered = true;
      });
    }
    this._showError(this.root.errorParser.describe(this._explain(error)).summary);
  }

  private _explain(error: ErrorObject): ErrorObject {
    return error.unansweredCall === "sent"
      ? { kind: UNKNOWN_ERROR, description: this.root.translation.strings["errors.unansweredChange"] }
      : error;
  }

  private _showError(text?: string): void {
    runInAction(() => {
      this._errorText = text;
    });
  }
}
