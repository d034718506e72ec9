import type { Disposer, Either, ErrorObject } from "common";
import type { Root } from "core";
import { makeObservable, observable, runInAction } from "mobx";

export interface Outcome<Result> {
  onDone(result: Result): void;
  /** Gives true for an error that it sees to itself. The others are shown. */
  onError?(error: ErrorObject): boolean;
  /** However often it is sent, the server does it once, as with a payment that has a number. */
  isDoneOnce?: boolean;
}

/** Sends a change, one attempt at a time, and keeps what the user has to know of the attempts. */
export class AttemptsState {
  isSending = false;
  /** An attempt had no answer. Whether the change was made, nobody knows until a later one succeeds. */
  isUnanswered = false;
  private _errorText?: string = undefined;
  private _next?: () => Promise<void>;
  /** What comes in after the user has left the screen leads him nowhere. */
  isLeft = false;

  constructor(private readonly root: Pick<Root, "errorParser" | "translation">) {
    makeObservable<this, "_errorText">(this, {
      isSending: observable,
      isUnanswered: observable,
      _errorText: observable,
    });
  }

  readonly getError = (): string | undefined => this._errorText;

  readonly resetError = (): void => this._showError();

  subscribe(): Disposer {
    this.isLeft = false;
    return () => {
      this.isLeft = true;
    };
  }

  /**
   * While an attempt runs, another does nothing, or waits to take its place if that fails. One that ends without sending
   * anything gives nothing.
   */
  async send<Result>(
    attempt: () => Promise<Either<Result> | undefined>,
    outcome: Outcome<Result>,
    { waits = false } = {},
  ): Promise<void> {
    if (this.isLeft) {
      return;
    }
    if (this.isSending) {
      this._next = waits ? () => this.send(attempt, outcome) : this._next;
      return;
    }
    runInAction(() => {
      this.isSending = true;
      this._errorText = undefined;
    });
    const sent = await attempt();
    const next = this._next;
    this._next = undefined;
    runInAction(() => {
      this.isSending = false;
      this.isUnanswered &&= !sent?.success;
    });
    if (this.isLeft || !sent) {
      return;
    }
    if (sent.success) {
      outcome.onDone(sent.right);
    } else if (next && sent.left.unansweredCall === undefined) {
      await next();
    } else {
      this._fail(sent.left, outcome);
    }
  }

  private _fail(
    error: ErrorObject,
    { onError, isDoneOnce = false }: Pick<Outcome<never>, "onError" | "isDoneOnce">,
  ) {
    const { errorParser, translation } = this.root;
    if (error.unansweredCall === "sent") {
      runInAction(() => {
        this.isUnanswered = true;
      });
      this._showError(
        translation.strings[isDoneOnce ? "errors.unansweredPayment" : "errors.unansweredChange"],
      );
    } else if (!onError?.(error)) {
      this._showError(errorParser.describe(error).summary);
    }
  }

  private _showError(text?: string): void {
    runInAction(() => {
      this._errorText = text;
    });
  }
}
