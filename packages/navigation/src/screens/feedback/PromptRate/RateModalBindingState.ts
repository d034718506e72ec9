import { batchDisposers, type Disposer, GOOGLE_PLAY_LINK, wrap } from "common";
import type { Root } from "core";
import { action, actionBound, computed, makeObservable, observable, reaction, when } from "mobx";

type RateRoot = Pick<
  Root,
  "appStateHelper" | "appWindowState" | "location" | "timeState" | "tovrinWalletJsonRpcClient"
>;

/** The functions that the prompt's screen provides to the view model. */
interface Prompt {
  getIsFocused(): boolean;
  close(): void;
  /** Replaces the prompt with the feedback form. */
  promptFeedback(rating: number): void;
}

const LOWEST_GOOD_RATING = 4;
const STORE_REDIRECTION_DELAY = 6000;
const TICK = 500;

/**
 * If the user likes the app, opens its page in the app store after a short countdown. Otherwise, opens the feedback
 * form.
 */
export class RateModalBindingStateImpl {
  /** When the app store will open. */
  private _deadline?: number = undefined;
  private _isLeaving = false;
  rating?: number = undefined;

  constructor(
    private readonly root: RateRoot,
    private readonly _prompt: Prompt,
  ) {
    makeObservable<this, "_deadline" | "_setDeadline">(this, {
      rating: observable,
      isRatingGood: computed,
      _deadline: observable,
      changeRating: actionBound,
      _setDeadline: action,
    });
  }

  get isRatingGood(): boolean {
    return this.rating !== undefined && this.rating >= LOWEST_GOOD_RATING;
  }

  /**
   * The seconds until the app store opens, updated while this property is observed. `undefined` if no countdown is
   * running.
   */
  get secondsLeft(): number | undefined {
    const left = this._deadline === undefined ? 0 : this._deadline - this.root.timeState.getNow(TICK);
    // Round up to whole ticks. The clock starts when the countdown is first rendered, a few milliseconds after the
    // deadline was set. Without this, the countdown would start at 5 instead of 6.
    const ticks = Math.ceil(left / TICK);
    return ticks > 0 ? Math.floor((ticks * TICK) / 1000) : undefined;
  }

  subscribe(): Disposer {
    const { appStateHelper, tovrinWalletJsonRpcClient } = this.root;
    return batchDisposers(
      // Only report one rating, even if the user changes it afterwards.
      when(
        () => this.rating !== undefined && appStateHelper.isReadyToMakeRequests,
        () =>
          void tovrinWalletJsonRpcClient.call("events.create", {
            type: "rating",
            meta: { rating: this.rating },
          }),
      ),
      reaction(
        () => (this.isRatingGood ? undefined : this.rating),
        (rating) => {
          if (rating !== undefined && this._prompt.getIsFocused()) {
            this._prompt.promptFeedback(rating);
          }
        },
      ),
      this._countDown(),
    );
  }

  changeRating(rating: number): void {
    this.rating = rating;
  }

  /**
   * Only the first call has an effect. Otherwise, the store would open twice if the user pressed the button just as the
   * countdown ended.
   */
  readonly openStore = async (): Promise<void> => {
    if (this._isLeaving) {
      return;
    }
    this._isLeaving = true;
    await wrap(() => this.root.location.open(GOOGLE_PLAY_LINK));
    this._prompt.close();
  };

  private _countDown(): Disposer {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stop = reaction(
      () =>
        this.isRatingGood &&
        this._prompt.getIsFocused() &&
        // Don't count down in the background. Otherwise, the app store would open as soon as the user returns to the
        // app.
        this.root.appWindowState.isActive,
      (isDue) => {
        clearTimeout(timer);
        timer = isDue ? setTimeout(this.openStore, STORE_REDIRECTION_DELAY) : undefined;
        this._setDeadline(isDue ? Date.now() + STORE_REDIRECTION_DELAY : undefined);
      },
      { fireImmediately: true },
    );
    return () => {
      stop();
      clearTimeout(timer);
    };
  }

  private _setDeadline(deadline: number | undefined): void {
    this._deadline = deadline;
  }
}
