import { CommonErrorCode, type Empty, type TwoFaProof } from "api";
import {
  APP_WINDOW_ACTIVE,
  type AppWindowStateService,
  BUSY_ERROR,
  batchDisposers,
  type Disposer,
  type Either,
  type ErrorObject,
  type ErrorParserImpl,
  error,
  type FlashMessageImpl,
  getErrorCode,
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
import type { CommonNavigationState, Route } from "../../navigation";
import type { JsonKeyValueStoreImpl } from "../../storage";
import { KeptPayments } from "./KeptPayments";

export enum PaymentProgress {
  Sending,
  /** Nobody knows whether it was made. */
  Unanswered,
  /** The server had not heard of it when it was asked. What is still on its way there may arrive all the same. */
  Missing,
  /** It was not made. */
  Refused,
  Made,
}

export interface Fate {
  progress: PaymentProgress;
  /** What the server has against the payment itself. */
  refusal?: ErrorObject;
}

export interface Attempt<Payment> extends Fate {
  payment: Payment;
  sentAt: number;
  /** The user is still to be told. */
  isNews?: boolean;
}

/** The server says these of the payment itself: it was not made. */
const REFUSALS: readonly unknown[] = [
  CommonErrorCode.InvalidParams,
  CommonErrorCode.WalletInsufficientFunds,
  CommonErrorCode.AmountTooSmall,
  CommonErrorCode.EstimatedFeeChanged,
  CommonErrorCode.InvalidAddress,
  CommonErrorCode.CurrencyActionUnavailable,
  CommonErrorCode.LimitExceeded,
  CommonErrorCode.WalletTransactionBlocked,
  CommonErrorCode.ExchangeNotAllowed,
  CommonErrorCode.ExchangeTemporarilyUnavailable,
  CommonErrorCode.ExchangeTokenExpired,
  CommonErrorCode.ExchangeTokenInvalid,
  CommonErrorCode.ExchangeRateChanged,
  CommonErrorCode.ExchangeRateNotFound,
];

/** These it says of who asks, without a look at the payment: an earlier attempt may have made it. */
const REJECTIONS: readonly unknown[] = [
  CommonErrorCode.Unauthorized,
  CommonErrorCode.InvalidToken,
  CommonErrorCode.TokenExpired,
  CommonErrorCode.TwoFaRequired,
  CommonErrorCode.TwoFaIncorrect,
  CommonErrorCode.IncorrectSystemTime,
];

const MESSAGE_TIMEOUT = 15_000;

/**
 * Sends payments of one kind, and knows what became of each. Any failure that isn't listed as a refusal leaves that open.
 * As long as it is, nothing else of the kind goes out. The same payment does: the server makes it once, however often it
 * is sent.
 *
 * The device keeps each payment until the user knows its end, over a restart and a sign-out, and asks the server for it
 * with every connection. A screen that belongs to the payment (`_isOnShow`) shows `getProgress` and calls `acknowledge`
 * when it has led to the result. Everywhere else a message tells.
 */
export abstract class PaymentAttempts<Payment extends object> {
  private readonly _attempts = new Map<string, Attempt<Payment>>();
  private readonly _running = new Map<string, Promise<Either<Empty>>>();
  private readonly _kept: KeptPayments<Payment>;
  /** What the device keeps for this user is known. */
  private _recall?: Promise<void>;
  private _timer?: ReturnType<typeof setTimeout>;

  constructor(
    protected readonly root: {
      readonly accountStore: Pick<AccountStoreService, "account">;
      readonly appStateHelper: Pick<
        AppStateHelperService,
        "isReadyToMakeRequests" | "isReadyToShowUserInterface"
      >;
      readonly appWindowState: Pick<AppWindowStateService, "status">;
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
    this._kept = new KeptPayments(() => root.jsonSecureKeyValueStore, storeKey);
    makeObservable<this, "_attempts">(this, { _attempts: observableShallow, reset: action });
  }

  subscribe(): Disposer {
    const { appStateHelper, appWindowState } = this.root;
    return batchDisposers(
      reaction(
        () => appStateHelper.isReadyToMakeRequests,
        (isReady) => isReady && void this.settle(),
      ),
      // It may have arrived late.
      listenToServerEvent(this.root, "wallet_balance_update", () => void this.settle()),
      reaction(
        () =>
          appStateHelper.isReadyToShowUserInterface && appWindowState.status === APP_WINDOW_ACTIVE
            ? [...this._attempts].filter(([, attempt]) => attempt.isNews && !this._isOnTop(attempt))
            : [],
        (news) => {
          for (const [id, attempt] of news) {
            this._tell(id, attempt);
          }
        },
      ),
      () => clearTimeout(this._timer),
    );
  }

  /** The payment that was sent and of which nobody knows yet whether it was made. */
  get open(): Payment | undefined {
    return this._find(
      ({ progress }) => progress === PaymentProgress.Sending || progress === PaymentProgress.Unanswered,
    )?.payment;
  }

  /** Nothing for one that is still to be sent. */
  getProgress(id: string): PaymentProgress | undefined {
    return this._attempts.get(id)?.progress;
  }

  getRefusal(id: string): ErrorObject | undefined {
    return this._attempts.get(id)?.refusal;
  }

  /** An error that leaves open whether it was made has `unansweredCall` "sent", whatever the server answered. */
  send(payment: Payment, proof?: TwoFaProof): Promise<Either<Empty>> {
    const id = this._getId(payment);
    const obstacle = this._getObstacle(id);
    if (obstacle) {
      return Promise.resolve(error(obstacle));
    }
    if (this.getProgress(id) === PaymentProgress.Made) {
      return Promise.resolve(success({}));
    }
    const running = this._running.get(id) ?? this._send(id, payment, proof);
    this._running.set(id, running);
    return running;
  }

  /** Asks the server for the end of each payment that has none. Tells whether one turned out to be made. */
  async settle(): Promise<boolean> {
    const account = this.root.accountStore.account?.id;
    this._recall ??= account === undefined ? undefined : this._recallFor(account);
    await this._recall;
    const answers = await Promise.all([...this._attempts].map(([id, attempt]) => this._ask(id, attempt)));
    return answers.includes(PaymentProgress.Made);
  }

  /** The user has seen how it ended. */
  acknowledge(id: string): void {
    const attempt = this._attempts.get(id);
    if (!attempt?.isNews) {
      return;
    }
    this._note(id, { ...attempt, isNews: false });
    if (attempt.progress === PaymentProgress.Made) {
      void this._kept.forget(id);
    }
  }

  /** The next user knows nothing of it. What the device keeps waits for this one. */
  reset(): void {
    clearTimeout(this._timer);
    this._attempts.clear();
    this._running.clear();
    this._recall = undefined;
  }

  protected abstract _getId(payment: Payment): string;
  protected abstract _call(payment: Payment, proof?: TwoFaProof): Promise<Either<Empty>>;
  /** When the server stops making it, however late it hears of it. */
  protected abstract _getEnd(attempt: Attempt<Payment>): number;
  /** Asks the server without having it made. Nothing while that can't be done, or has no answer. */
  protected abstract _learnFate(payment: Payment, isOver: boolean): Promise<Fate | undefined>;
  /** Whether the user learns on that screen how it ended. */
  protected abstract _isOnShow(attempt: Attempt<Payment>, route: Route): boolean;
  /** The money and where it goes. */
  protected abstract _describe(payment: Payment): string;

  protected _find(isSought: (attempt: Attempt<Payment>) => boolean): Attempt<Payment> | undefined {
    return [...this._attempts.values()].find(isSought);
  }

  /** Why a payment can't go out now: nobody knows yet what became of another one. */
  protected _getObstacle(id?: string): ErrorObject | undefined {
    const { open, root } = this;
    return open && this._getId(open) !== id
      ? { kind: BUSY_ERROR, description: root.localization.getTranslation("errors.openPayment") }
      : undefined;
  }

  protected _judge(answer: Either<Empty>): Fate | undefined {
    if (answer.success) {
      return { progress: PaymentProgress.Made };
    }
    return REFUSALS.includes(getErrorCode(answer.left))
      ? { progress: PaymentProgress.Refused, refusal: answer.left }
      : undefined;
  }

  private async _send(id: string, payment: Payment, proof?: TwoFaProof): Promise<Either<Empty>> {
    const earlier = this._attempts.get(id);
    const sentAt = this.root.time.now();
    const attempt = { payment, sentAt, progress: PaymentProgress.Sending };
    this._note(id, attempt);
    const account = this.root.accountStore.account?.id ?? "";
    const kept = await this._kept.keep({ account, id, payment, sentAt });
    const answer: Either<Empty> = kept.success
      ? await this._call(payment, proof)
      : error({ ...kept.left, unansweredCall: "not sent" });
    // Otherwise the user has signed out.
    if (!this._running.delete(id)) {
      return answer;
    }
    if (!answer.success && didNothing(answer.left)) {
      if (earlier) {
        this._note(id, earlier);
      } else if (this._isOnTop(attempt)) {
        runInAction(() => this._attempts.delete(id));
        void this._kept.forget(id);
      } else {
        this._conclude(id, attempt, { progress: PaymentProgress.Refused });
      }
      return answer;
    }
    const fate = this._judge(answer);
    this._conclude(id, attempt, fate ?? { progress: PaymentProgress.Unanswered });
    if (fate || answer.success) {
      return answer;
    }
    void this.settle();
    return error({ ...answer.left, unansweredCall: "sent" });
  }

  private async _ask(id: string, attempt: Attempt<Payment>): Promise<PaymentProgress | undefined> {
    const { progress } = attempt;
    if (progress !== PaymentProgress.Unanswered && progress !== PaymentProgress.Missing) {
      return undefined;
    }
    const timeLeft = this._getEnd(attempt) - this.root.time.now();
    const fate = await this._learnFate(attempt.payment, timeLeft <= 0);
    // Otherwise it was sent or asked for again meanwhile, or the user has signed out.
    if (this._attempts.get(id) !== attempt) {
      return this.getProgress(id);
    }
    if (timeLeft > 0) {
      clearTimeout(this._timer);
      this._timer = setTimeout(() => void this.settle(), timeLeft);
    }
    if (fate && fate.progress !== progress) {
      this._conclude(id, attempt, fate);
    }
    return fate?.progress;
  }

  private _conclude(id: string, attempt: Attempt<Payment>, fate: Fate): void {
    const next = { ...attempt, refusal: undefined, ...fate };
    const isMade = next.progress === PaymentProgress.Made;
    // That it is not made the user learns once.
    const isNews =
      isMade ||
      (next.progress !== PaymentProgress.Unanswered &&
        attempt.progress !== PaymentProgress.Missing &&
        !this._isOnTop(next));
    this._note(id, { ...next, isNews });
    if (next.progress === PaymentProgress.Refused) {
      void this._kept.forget(id);
    }
  }

  private _note(id: string, attempt: Attempt<Payment>): void {
    runInAction(() => this._attempts.set(id, attempt));
  }

  private _isOnTop(attempt: Attempt<Payment>): boolean {
    const top = this.root.navigationContainerState.latestState?.at(-1);
    return top !== undefined && this._isOnShow(attempt, top.route);
  }

  private _tell(id: string, attempt: Attempt<Payment>): void {
    const { payment, progress, refusal } = attempt;
    const { errorParser, flashMessage, localization } = this.root;
    const isMade = progress === PaymentProgress.Made;
    const reason = refusal && errorParser.describe(refusal).summary;
    flashMessage.showMessage({
      title: localization.getTranslation(isMade ? this._titles.made : this._titles.failed),
      text: [this._describe(payment), reason].filter(Boolean).join("\n"),
      variant: isMade ? "success" : "danger",
      timeout: MESSAGE_TIMEOUT,
    });
    this.acknowledge(id);
  }

  private async _recallFor(account: string): Promise<void> {
    const kept = await this._kept.getAll(account);
    // Otherwise another user has signed in.
    if (account !== this.root.accountStore.account?.id) {
      return;
    }
    if (!kept.success) {
      this._recall = undefined;
      return;
    }
    for (const { id, payment, sentAt } of kept.right) {
      if (!this._attempts.has(id)) {
        this._note(id, { payment, sentAt, progress: PaymentProgress.Unanswered });
      }
    }
  }
}

/** This attempt, that is. An earlier one may have made the payment. */
function didNothing(failure: ErrorObject): boolean {
  return failure.unansweredCall === "not sent" || REJECTIONS.includes(getErrorCode(failure));
}
