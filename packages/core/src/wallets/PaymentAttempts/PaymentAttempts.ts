import {
  CommonErrorCode,
  type Empty,
  type Id,
  type Transaction,
  type TwoFaProof,
  type WithdrawalStatus,
} from "api";
import {
  type AppWindowStateService,
  BUSY_ERROR,
  batchDisposers,
  CANCELLATION_ERROR,
  type Disposer,
  type Either,
  type ErrorObject,
  type ErrorParserImpl,
  error,
  type FlashMessageImpl,
  fromISODateString,
  getErrorCode,
  type JsonRpcCaller,
  type NavigationContainerStateImpl,
  success,
  type TimeImpl,
  unwrap,
  withTimeout,
  wrap,
} from "common";
import { action, makeObservable, observableShallow, reaction, runInAction } from "mobx";
import type { AccountStoreService } from "../../account";
import type { AppStateHelperService } from "../../auth";
import type { LocalizationImpl, TextKey } from "../../localization";
import type { CommonNavigationState, Route } from "../../navigation/routeModel";
import type { JsonKeyValueStoreImpl } from "../../storage";
import {
  type Outcome,
  type PaymentAttempt,
  PaymentProgress,
  readPaymentOutcome,
  shouldShowOutcomeMessage,
} from "./PaymentAttempt";
import { StoredPayments } from "./StoredPayments";

/** The interval at which the app asks the server about payments whose outcome is unknown, in milliseconds. */
const PAUSE = 10_000;
const MESSAGE_TIMEOUT = 15_000;
/** How long a payment can block others if the server never reports its outcome, in milliseconds. */
const MAX_BLOCK = 15 * 60_000;
/** Milliseconds. A payment doesn't wait any longer for the history, because the quote of an exchange expires. */
const MAX_HISTORY_DELAY = 3000;
/**
 * Milliseconds. If the history couldn't be loaded before a payment was sent, only transactions of this period can be the
 * payment. It is long because the phone's clock may be ahead, and because an earlier attempt may have made the payment.
 */
const SEARCHED_PERIOD = 20 * 60_000;
/** Withdrawals with one of these statuses have been refunded to the wallet. */
const FAILURES: readonly (WithdrawalStatus | undefined)[] = ["canceled", "error", "rejected"];
const NOT_SENT: Either<never> = error({ kind: CANCELLATION_ERROR, unansweredCall: "not sent" });

/**
 * Sends payments of one kind, and finds out what happened to each of them. If the server's answer gets lost, or if the
 * server itself has failed, the outcome of a payment is unknown. Until the server has reported what happened to it, no
 * other payment of the same kind can be sent. The same withdrawal can be confirmed again, because the server only makes
 * it once.
 *
 * The device stores each payment until the user knows its outcome, even across restarts and sign-outs. The app asks the
 * server for the outcome whenever it has connected, and at regular intervals. The payment's own screen (see
 * `_showsOutcome`) shows the payment's progress, and calls `acknowledge` when it opens the result. On other screens,
 * the user gets a message.
 */
export abstract class PaymentAttempts<Payment extends object> {
  private readonly _attempts = new Map<string, PaymentAttempt<Payment>>();
  private readonly _storedPayments: StoredPayments<Payment>;
  /** Aborts when the user signs out, so that late answers don't affect the next user. */
  private _signOutController = new AbortController();
  /** Resolves when this user's payments have been loaded from the device. */
  private _restoring?: Promise<void>;

  constructor(
    protected readonly root: {
      readonly accountStore: Pick<AccountStoreService, "account">;
      readonly appStateHelper: Pick<
        AppStateHelperService,
        "isReadyToMakeRequests" | "isReadyToShowUserInterface"
      >;
      readonly appWindowState: Pick<AppWindowStateService, "isActive">;
      readonly errorParser: Pick<ErrorParserImpl, "describe">;
      readonly flashMessage: Pick<FlashMessageImpl, "showMessage">;
      readonly jsonSecureKeyValueStore: Pick<JsonKeyValueStoreImpl, "get" | "set">;
      readonly localization: Pick<LocalizationImpl, "getTranslation">;
      readonly navigationContainerState: Pick<
        NavigationContainerStateImpl<CommonNavigationState>,
        "latestState"
      >;
      readonly time: TimeImpl;
      readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
    },
    storeKey: string,
    private readonly _titles: { made: TextKey; failed: TextKey },
  ) {
    this._storedPayments = new StoredPayments(() => root.jsonSecureKeyValueStore, storeKey);
    makeObservable<this, "_attempts">(this, { _attempts: observableShallow, reset: action });
  }

  subscribe(): Disposer {
    const { appStateHelper, appWindowState } = this.root;
    let timer: ReturnType<typeof setInterval> | undefined;
    return batchDisposers(
      reaction(
        () => appStateHelper.isReadyToMakeRequests,
        (isReady) => isReady && void this.checkOutcomes(),
      ),
      reaction(
        () => this._find(isUnsettled) !== undefined,
        (isAnyOpen) => {
          clearInterval(timer);
          timer = isAnyOpen ? setInterval(() => void this.checkOutcomes(), PAUSE) : undefined;
        },
      ),
      reaction(
        () =>
          appStateHelper.isReadyToShowUserInterface && appWindowState.isActive
            ? [...this._attempts].filter(([, attempt]) => attempt.isNews && !this._isOnTop(attempt))
            : [],
        (news) => {
          for (const [id, attempt] of news) {
            this._showMessage(id, attempt);
          }
        },
      ),
      () => clearInterval(timer),
    );
  }

  /**
   * The payment that is being sent or whose outcome is unknown, if there is one. Ignores payments that the server has
   * no record of.
   */
  get open(): Payment | undefined {
    const now = this.root.time.now();
    return this._find(
      ({ progress, sentAt }) =>
        progress === PaymentProgress.Sending ||
        (progress === PaymentProgress.Unanswered && now < sentAt + MAX_BLOCK),
    )?.payment;
  }

  /** `undefined` for a payment that still has to be sent. */
  getProgress(id: string): PaymentProgress | undefined {
    return this._attempts.get(id)?.progress;
  }

  /** Why the payment was refused, for example because of insufficient funds. */
  getRefusal(id: string): ErrorObject | undefined {
    const attempt = this._attempts.get(id);
    return attempt?.progress === PaymentProgress.Refused ? attempt.error : undefined;
  }

  /**
   * Sends a payment. From then on, the user can only stop it by signing out before it has left the device. If the
   * returned error has `unansweredCall` "sent", the payment may have been made. In this case, the server hasn't
   * answered, or its error doesn't say whether it made the payment.
   */
  async send(payment: Payment, proof?: TwoFaProof): Promise<Either<Empty>> {
    const id = this._getId(payment);
    const obstacle = this._getBlockingError(id);
    if (obstacle) {
      return error(obstacle);
    }
    switch (this.getProgress(id)) {
      case PaymentProgress.Made:
        return success({});
      case PaymentProgress.Sending:
        return NOT_SENT;
      default:
        return this._send(id, payment, proof);
    }
  }

  /** Asks the server about each payment whose outcome is unknown. Returns whether one of them was made. */
  async checkOutcomes(): Promise<boolean> {
    const account = this.root.accountStore.account?.id;
    this._restoring ??= account === undefined ? undefined : this._restorePayments(String(account));
    await this._restoring;
    const answers = await Promise.all([...this._attempts].map(([id, attempt]) => this._ask(id, attempt)));
    return answers.includes(PaymentProgress.Made);
  }

  /** Call this when the user has seen the outcome. */
  acknowledge(id: string): void {
    const attempt = this._attempts.get(id);
    if (attempt?.isNews) {
      void this._storeAttempt(id, { ...attempt, isNews: false });
    }
  }

  /**
   * Forgets all payments, so that the next user doesn't learn about them. The device keeps them for when this user
   * signs in again.
   */
  reset(): void {
    this._signOutController.abort();
    this._signOutController = new AbortController();
    this._attempts.clear();
    this._restoring = undefined;
  }

  protected abstract _getId(payment: Payment): string;
  protected abstract _call(payment: Payment, proof?: TwoFaProof): Promise<Either<Empty>>;
  /** Returns the latest transactions in the history that could be this payment. */
  protected abstract _findSimilar(payment: Payment): Promise<Either<readonly Transaction[]>>;
  /** Returns the outcome of a payment that isn't in the history, or `undefined` if it may still appear there. */
  protected abstract _getOutcomeOfMissing(attempt: PaymentAttempt<Payment>): Outcome | undefined;
  /** Whether this screen shows the outcome of the payment to the user. */
  protected abstract _showsOutcome(attempt: PaymentAttempt<Payment>, route: Route): boolean;
  /** Describes the payment in a message to the user, for example "0.1 BTC → 2 ETH" for an exchange. */
  protected abstract _describe(payment: Payment): string;

  protected _find(
    isSought: (attempt: PaymentAttempt<Payment>) => boolean,
  ): PaymentAttempt<Payment> | undefined {
    return [...this._attempts.values()].find(isSought);
  }

  /** Returns an error if the payment can't be sent now, because the outcome of another one is still unknown. */
  protected _getBlockingError(id?: string): ErrorObject | undefined {
    const { open, root } = this;
    return open && this._getId(open) !== id
      ? { kind: BUSY_ERROR, description: root.localization.getTranslation("errors.openPayment") }
      : undefined;
  }

  private async _send(id: string, payment: Payment, proof?: TwoFaProof): Promise<Either<Empty>> {
    const { signal } = this._signOutController;
    const earlier = this._attempts.get(id);
    const started = { payment, sentAt: this.root.time.now(), progress: PaymentProgress.Sending };
    runInAction(() => this._attempts.set(id, started));
    const earlierTransactions =
      earlier && isUnsettled(earlier) ? earlier.earlierTransactions : await this._getSimilarIds(payment);
    if (signal.aborted) {
      return NOT_SENT;
    }
    const attempt = { ...started, earlierTransactions };
    const kept = await this._storeAttempt(id, attempt);
    // Storing the payment can take seconds. The user may have signed out in the meantime.
    if (signal.aborted) {
      if (!earlier) {
        void this._storedPayments.forget(id);
      }
      return NOT_SENT;
    }
    this._forgetRepeated(payment);
    const answer: Either<Empty> = kept.success
      ? await this._call(payment, proof)
      : error({ ...kept.left, unansweredCall: "not sent" });
    const outcome = signal.aborted ? undefined : await this._readAnswer(attempt, answer, earlier);
    if (signal.aborted) {
      return answer;
    }
    if (outcome || earlier || !this._isOnTop(attempt)) {
      const notMade = {
        ...(earlier ?? { progress: PaymentProgress.Refused }),
        error: answer.success ? undefined : answer.left,
      };
      this._applyOutcome(id, attempt, outcome ?? notMade);
    } else {
      // The payment hasn't been made and can be sent again. No message is needed, because the current screen explains
      // the failure.
      this._forget(id);
    }
    if (outcome?.progress === PaymentProgress.Made) {
      return success({});
    }
    if (answer.success || outcome?.progress !== PaymentProgress.Unanswered) {
      return answer;
    }
    void this.checkOutcomes();
    return error({ ...answer.left, unansweredCall: "sent" });
  }

  /**
   * Forgets earlier payments that the server has no record of, if this one looks the same in the history. Otherwise, the
   * app would mistake it for them, and report them as made.
   */
  private _forgetRepeated(next: Payment): void {
    for (const [id, { payment, progress }] of [...this._attempts]) {
      if (progress === PaymentProgress.Missing && this._describe(payment) === this._describe(next)) {
        this._forget(id);
      }
    }
  }

  private _forget(id: string): void {
    runInAction(() => this._attempts.delete(id));
    void this._storedPayments.forget(id);
  }

  private async _getSimilarIds(payment: Payment): Promise<readonly Id[] | undefined> {
    const found = await limitWait(this._findSimilar(payment));
    return found.success ? found.right.map(({ id }) => id) : undefined;
  }

  /**
   * Reads the outcome of a payment from the server's answer. Returns `undefined` if the payment can be sent again. If the
   * server has refused the payment, an earlier request may have made it. An unknown error can mean anything. In both
   * cases, looks for the payment in the history.
   */
  private async _readAnswer(
    attempt: PaymentAttempt<Payment>,
    answer: Either<Empty>,
    earlier: Outcome | undefined,
  ): Promise<Outcome | undefined> {
    const outcome = readPaymentOutcome(answer);
    const isKnownError = !outcome?.error || Number(getErrorCode(outcome.error)) in CommonErrorCode;
    const mayBeMade = outcome?.progress === PaymentProgress.Refused && earlier && isUnsettled(earlier);
    if (isKnownError && !mayBeMade) {
      return outcome;
    }
    const found = await limitWait(this._findTransaction(attempt));
    if (!found.success) {
      return { progress: PaymentProgress.Unanswered };
    }
    if (found.right) {
      return readTransaction(found.right);
    }
    // The history may not show the payment yet. Keep looking for it until the server refuses the payment again.
    return mayBeMade ? outcome : { ...outcome, ...this._getOutcomeOfMissing(attempt) };
  }

  /** Looks for the payment in the history. */
  private async _findTransaction({
    payment,
    sentAt,
    earlierTransactions,
  }: PaymentAttempt<Payment>): Promise<Either<Transaction | undefined>> {
    const found = await this._findSimilar(payment);
    const isNew = ({ id, created_at }: Transaction) =>
      earlierTransactions
        ? !earlierTransactions.includes(id)
        : fromISODateString(created_at) > sentAt - SEARCHED_PERIOD;
    return found.success ? success(found.right.find(isNew)) : found;
  }

  private async _ask(id: string, attempt: PaymentAttempt<Payment>): Promise<PaymentProgress | undefined> {
    if (!isUnsettled(attempt)) {
      return undefined;
    }
    const found = await this._findTransaction(attempt);
    if (!found.success) {
      return undefined;
    }
    const outcome = found.right ? readTransaction(found.right) : this._getOutcomeOfMissing(attempt);
    // Ignore the outcome if the payment has been sent or checked again in the meantime, or if the user has signed out.
    if (outcome && outcome.progress !== attempt.progress && this._attempts.get(id) === attempt) {
      this._applyOutcome(id, attempt, outcome);
    }
    return this.getProgress(id);
  }

  private _applyOutcome(id: string, attempt: PaymentAttempt<Payment>, outcome: Outcome): void {
    const next = { ...attempt, error: undefined, ...outcome };
    void this._storeAttempt(id, {
      ...next,
      isNews: shouldShowOutcomeMessage(next, attempt, this._isOnTop(next)),
    });
  }

  /** Stores the payment on the device until the user knows its outcome. */
  private _storeAttempt(id: string, attempt: PaymentAttempt<Payment>): Promise<Either> {
    const isOver = attempt.progress === PaymentProgress.Made || attempt.progress === PaymentProgress.Refused;
    const kept =
      isOver && !attempt.isNews
        ? this._storedPayments.forget(id)
        : this._storedPayments.keep(String(this.root.accountStore.account?.id ?? ""), id, attempt);
    // Don't wait for the device's storage, so that the user can be informed immediately.
    runInAction(() => this._attempts.set(id, attempt));
    return kept;
  }

  private _isOnTop(attempt: PaymentAttempt<Payment>): boolean {
    const top = this.root.navigationContainerState.latestState?.at(-1);
    return top !== undefined && this._showsOutcome(attempt, top.route);
  }

  private _showMessage(id: string, attempt: PaymentAttempt<Payment>): void {
    const { payment, progress, error } = attempt;
    const { errorParser, flashMessage, localization } = this.root;
    const isMade = progress === PaymentProgress.Made;
    const reason = error && errorParser.describe(error).summary;
    flashMessage.showMessage({
      title: localization.getTranslation(isMade ? this._titles.made : this._titles.failed),
      text: [this._describe(payment), reason].filter(Boolean).join("\n"),
      variant: isMade ? "success" : "danger",
      timeout: MESSAGE_TIMEOUT,
      isPrivate: true,
    });
    this.acknowledge(id);
  }

  private async _restorePayments(account: string): Promise<void> {
    const { signal } = this._signOutController;
    const kept = await this._storedPayments.getAll(account);
    if (signal.aborted) {
      return;
    }
    if (!kept.success) {
      this._restoring = undefined;
      return;
    }
    runInAction(() => {
      for (const { id, attempt } of kept.right) {
        if (!this._attempts.has(id)) {
          this._attempts.set(id, attempt);
        }
      }
    });
  }
}

function isUnsettled({ progress }: Outcome): boolean {
  return progress === PaymentProgress.Unanswered || progress === PaymentProgress.Missing;
}

/** Reports an error if the history takes too long to load. */
function limitWait<T>(search: Promise<Either<T>>): Promise<Either<T>> {
  return wrap(() => withTimeout(unwrap(search), MAX_HISTORY_DELAY));
}

function readTransaction({ info }: Transaction): Outcome {
  const hasFailed = FAILURES.includes(info.withdraw?.status);
  return { progress: hasFailed ? PaymentProgress.Refused : PaymentProgress.Made };
}
