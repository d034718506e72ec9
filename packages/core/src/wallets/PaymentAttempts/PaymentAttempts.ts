import type { Empty, TwoFaProof } from "api";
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
  type JsonRpcCaller,
  listenToServerEvent,
  type NavigationContainerStateImpl,
  success,
  type TimeImpl,
} from "common";
import { action, makeObservable, observableShallow, reaction, runInAction } from "mobx";
import type { AccountStoreService } from "../../account";
import type { AppStateHelperService } from "../../auth";
import type { JsonRpcServerService } from "../../connection";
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
const NOT_SENT: Either<never> = error({ kind: CANCELLATION_ERROR, unansweredCall: "not sent" });

/**
 * Sends payments of one kind, and finds out what happened to each of them. If the server's answer gets lost, or if the
 * server itself has failed, the outcome of a payment is unknown. Until the server has reported what happened to it, no
 * other payment of the same kind can be sent. The same payment can be sent again, because the server only makes it
 * once.
 *
 * The device stores each payment until the user knows its outcome, even across restarts and sign-outs. The app asks the
 * server for the outcome whenever it has connected, and at regular intervals. The payment's own screen (see
 * `_showsOutcome`) shows the payment's progress, and calls `acknowledge` when it opens the result. On other screens,
 * the user gets a message.
 */
export abstract class PaymentAttempts<Payment extends object> {
  private readonly _attempts = new Map<string, PaymentAttempt<Payment>>();
  private readonly _running = new Map<string, Promise<Either<Empty>>>();
  /** For each payment that hasn't been sent yet, how the user has last confirmed it, and whether they still want it. */
  private readonly _confirmations = new Map<string, { proof?: TwoFaProof; isStillWanted: () => boolean }>();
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
      readonly tovrinWalletJsonRpcServer: Pick<JsonRpcServerService, "notification">;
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
      // When a balance changes, the reason may be a delayed payment that has now reached the server.
      listenToServerEvent(this.root, "wallet_balance_update", () => void this.checkOutcomes()),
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
   * no record of, and payments that the user cancelled before they were sent.
   */
  get open(): Payment | undefined {
    const now = this.root.time.now();
    return this._find(
      ({ payment, progress, sentAt }) =>
        (progress === PaymentProgress.Unanswered && now < sentAt + MAX_BLOCK) ||
        (progress === PaymentProgress.Sending &&
          this._confirmations.get(this._getId(payment))?.isStillWanted() !== false),
    )?.payment;
  }

  /** `undefined` for a payment that still has to be sent. */
  getProgress(id: string): PaymentProgress | undefined {
    return this._attempts.get(id)?.progress;
  }

  /** Whether the latest attempt to make the payment has left the device. Until then, the user can cancel it. */
  isSent(id: string): boolean {
    return this._attempts.has(id) && !this._confirmations.has(id);
  }

  getRefusal(id: string): ErrorObject | undefined {
    return this._attempts.get(id)?.refusal;
  }

  /**
   * Sends a payment, unless `isStillWanted` returns `false` immediately before that. If the returned error has
   * `unansweredCall` "sent", the payment may have been made. In this case, the server hasn't answered, or its error
   * doesn't say whether it made the payment.
   */
  send(payment: Payment, proof?: TwoFaProof, isStillWanted = () => true): Promise<Either<Empty>> {
    const id = this._getId(payment);
    const obstacle = this._getBlockingError(id);
    if (obstacle) {
      return Promise.resolve(error(obstacle));
    }
    if (this.getProgress(id) === PaymentProgress.Made) {
      return Promise.resolve(success({}));
    }
    const earlier = this._running.get(id);
    if (!earlier || this._confirmations.has(id)) {
      this._confirmations.set(id, { proof, isStillWanted });
    }
    const running = earlier ?? this._send(id, payment);
    this._running.set(id, running);
    return running;
  }

  /** Asks the server about each payment whose outcome is unknown. Returns whether one of them was made. */
  async checkOutcomes(): Promise<boolean> {
    const account = this.root.accountStore.account?.id;
    this._restoring ??= account === undefined ? undefined : this._restorePayments(account);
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
    this._running.clear();
    this._confirmations.clear();
    this._restoring = undefined;
  }

  /**
   * Called before a payment is sent for the first time. Adds the details that the app needs to find out the outcome
   * later.
   */
  protected async _prepare(payment: Payment): Promise<Payment> {
    return payment;
  }

  protected abstract _getId(payment: Payment): string;
  protected abstract _call(payment: Payment, proof?: TwoFaProof): Promise<Either<Empty>>;
  /**
   * Asks the server for the outcome without making the payment. Returns `undefined` if that isn't possible at the
   * moment, or if there is no answer.
   */
  protected abstract _fetchOutcome(attempt: PaymentAttempt<Payment>): Promise<Outcome | undefined>;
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

  private async _send(id: string, payment: Payment): Promise<Either<Empty>> {
    const { signal } = this._signOutController;
    const earlier = this._attempts.get(id);
    const started = { payment, sentAt: this.root.time.now(), progress: PaymentProgress.Sending };
    runInAction(() => this._attempts.set(id, started));
    const prepared = earlier?.payment ?? (await this._prepare(payment));
    if (signal.aborted) {
      return NOT_SENT;
    }
    const attempt = { ...started, payment: prepared };
    const kept = await this._storeAttempt(id, attempt);
    // Storing the payment can take seconds. The user may have signed out or cancelled the payment in the meantime.
    if (signal.aborted) {
      if (!earlier) {
        void this._storedPayments.forget(id);
      }
      return NOT_SENT;
    }
    const latest = this._confirmations.get(id);
    this._confirmations.delete(id);
    if (!latest?.isStillWanted()) {
      this._running.delete(id);
      if (earlier) {
        void this._storeAttempt(id, earlier);
      } else {
        this._dropUnsent(id);
      }
      return NOT_SENT;
    }
    const answer: Either<Empty> = kept.success
      ? await this._call(payment, latest.proof)
      : error({ ...kept.left, unansweredCall: "not sent" });
    const outcome = signal.aborted ? undefined : await this._readOutcome(attempt, answer, earlier);
    if (signal.aborted) {
      return answer;
    }
    this._running.delete(id);
    if (outcome || earlier || !this._isOnTop(attempt)) {
      const rejection = answer.success ? undefined : answer.left;
      this._applyOutcome(
        id,
        attempt,
        outcome ?? { ...(earlier ?? { progress: PaymentProgress.Refused }), rejection },
      );
    } else {
      // The payment hasn't been made and can be sent again. No message is needed, because the current screen explains
      // the failure.
      this._dropUnsent(id);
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

  private async _readOutcome(
    attempt: PaymentAttempt<Payment>,
    answer: Either<Empty>,
    earlier?: Outcome,
  ): Promise<Outcome | undefined> {
    const outcome = readPaymentOutcome(answer, earlier);
    if (earlier?.progress !== PaymentProgress.Missing || outcome?.progress !== PaymentProgress.Refused) {
      return outcome;
    }
    // An earlier request may have reached the server late, so that the server refuses to make the payment again.
    const latest = await this._fetchOutcome(attempt);
    return latest?.progress === PaymentProgress.Made ? latest : outcome;
  }

  private _dropUnsent(id: string): void {
    runInAction(() => this._attempts.delete(id));
    void this._storedPayments.forget(id);
  }

  private async _ask(id: string, attempt: PaymentAttempt<Payment>): Promise<PaymentProgress | undefined> {
    if (!isUnsettled(attempt)) {
      return undefined;
    }
    const outcome = await this._fetchOutcome(attempt);
    // Ignore the outcome if the payment has been sent or checked again in the meantime, or if the user has signed out.
    if (outcome && outcome.progress !== attempt.progress && this._attempts.get(id) === attempt) {
      this._applyOutcome(id, attempt, outcome);
    }
    return this.getProgress(id);
  }

  private _applyOutcome(id: string, attempt: PaymentAttempt<Payment>, outcome: Outcome): void {
    const next = { ...attempt, refusal: undefined, rejection: undefined, ...outcome };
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
        : this._storedPayments.keep(this.root.accountStore.account?.id ?? "", id, attempt);
    // Don't wait for the device's storage, so that the user can be informed immediately.
    runInAction(() => this._attempts.set(id, attempt));
    return kept;
  }

  private _isOnTop(attempt: PaymentAttempt<Payment>): boolean {
    const top = this.root.navigationContainerState.latestState?.at(-1);
    return top !== undefined && this._showsOutcome(attempt, top.route);
  }

  private _showMessage(id: string, attempt: PaymentAttempt<Payment>): void {
    const { payment, progress, refusal, rejection } = attempt;
    const { errorParser, flashMessage, localization } = this.root;
    const isMade = progress === PaymentProgress.Made;
    const error = refusal ?? rejection;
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
