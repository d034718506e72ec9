import { CommonErrorCode, type Empty, type Id, type TwoFaProof, type WithdrawalStatus } from "api";
import {
  CANCELLATION_ERROR,
  type Either,
  error,
  formatCryptoValue,
  getErrorCode,
  readNumeric,
  shortenWalletAddress,
  success,
} from "common";
import { type Route, RouteKind, type RouteParams } from "../../navigation/routeModel";
import { type Attempt, type Outcome, PaymentProgress } from "./Attempt";
import { PaymentAttempts } from "./PaymentAttempts";

/** What the user agrees to. */
type Terms = Pick<
  RouteParams<"PROMPT_CONFIRMATION_TO_SEND_CRYPTO_ROUTE">,
  "walletId" | "currency" | "addressNetwork" | "addressCurrency" | "addressTo" | "amount" | "fee" | "comment"
>;

/** Of one that a link names no more is known than the link says. */
export type Withdrawal = Partial<Terms> &
  Pick<Terms, "currency" | "addressTo" | "amount"> & { withdrawId: Id };

/** After a quarter of an hour the server has forgotten a withdrawal that it was not told to pay. */
const WITHDRAWAL_LIFE = 15 * 60_000;
/** The money is back in the wallet. */
const FAILURES: readonly (WithdrawalStatus | undefined)[] = ["canceled", "error", "rejected"];

/** The withdrawals, by the numbers that the server gives them. */
export class WithdrawalAttemptsService extends PaymentAttempts<Withdrawal> {
  private readonly _created = new Map<Id, Withdrawal>();

  constructor(root: ConstructorParameters<typeof PaymentAttempts>[0]) {
    super(root, "openWithdrawals", { made: "screenTitle.sendSuccess", failed: "sendCrypto.error.title" });
  }

  /** It waits for its confirmation. */
  add(withdrawal: Withdrawal): void {
    this._created.set(withdrawal.withdrawId, withdrawal);
  }

  getWithdrawal(withdrawId: Id): Withdrawal | undefined {
    return (
      this._created.get(withdrawId) ?? this._find(({ payment }) => payment.withdrawId === withdrawId)?.payment
    );
  }

  /**
   * The number of this very payment, if it was sent before and may have been made. An error while no other one may go out,
   * also when the user has only now been told that one was made.
   */
  async findEarlier(terms: Terms): Promise<Either<Id | undefined>> {
    const isNewsOut = await this.settle();
    const earlier = this._find(
      ({ payment, progress }) =>
        progress !== PaymentProgress.Refused &&
        progress !== PaymentProgress.Made &&
        serializeTerms(payment) === serializeTerms(terms),
    );
    if (earlier) {
      return success(earlier.payment.withdrawId);
    }
    const obstacle = this._getBlockingError() ?? (isNewsOut ? { kind: CANCELLATION_ERROR } : undefined);
    return obstacle ? error(obstacle) : success(undefined);
  }

  override reset(): void {
    super.reset();
    this._created.clear();
  }

  protected override _getId({ withdrawId }: Withdrawal): Id {
    return withdrawId;
  }

  protected override _call({ withdrawId }: Withdrawal, proof: TwoFaProof): Promise<Either<Empty>> {
    return this.root.tovrinWalletJsonRpcClient.call("wallets.withdrawals.confirm", {
      withdrawal_id: withdrawId,
      ...proof,
    });
  }

  /** The transaction of a withdrawal has its number. */
  protected override async _fetchOutcome({
    payment,
    sentAt,
  }: Attempt<Withdrawal>): Promise<Outcome | undefined> {
    const isOver = this.root.time.now() > sentAt + WITHDRAWAL_LIFE;
    const answer = await this.root.tovrinWalletJsonRpcClient.call("wallets.transactions.get", {
      transaction_id: payment.withdrawId,
    });
    if (answer.success) {
      const hasFailed = FAILURES.includes(answer.right.transaction.info.withdraw?.status);
      return { progress: hasFailed ? PaymentProgress.Refused : PaymentProgress.Made };
    }
    return getErrorCode(answer.left) === CommonErrorCode.InvalidParams
      ? { progress: isOver ? PaymentProgress.Refused : PaymentProgress.Missing }
      : undefined;
  }

  protected override _isOnShow({ payment }: Attempt<Withdrawal>, { kind, params }: Route): boolean {
    return kind === RouteKind.PROMPT_OTP_TO_SEND_CRYPTO_ROUTE && params.withdrawId === payment.withdrawId;
  }

  protected override _describe({ amount, currency, addressTo }: Withdrawal): string {
    return `${formatCryptoValue(amount)} ${currency} → ${shortenWalletAddress(addressTo)}`;
  }
}

/** Equal for what is the very same payment. */
function serializeTerms({
  walletId,
  addressNetwork,
  addressCurrency,
  addressTo,
  comment,
  ...money
}: Partial<Terms>): string {
  const [amount, fee] = [money.amount, money.fee].map((value) => readNumeric(value || "0")?.toFixed());
  return JSON.stringify([walletId, addressNetwork, addressCurrency, addressTo, comment || "", amount, fee]);
}
