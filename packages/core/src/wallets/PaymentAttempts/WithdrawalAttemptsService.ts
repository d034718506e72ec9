import type { Empty, Id, Transaction, TwoFaProof } from "api";
import BigNumber from "bignumber.js";
import {
  CANCELLATION_ERROR,
  type Either,
  error,
  formatCryptoValue,
  shortenWalletAddress,
  success,
  toFiniteBigNumber,
} from "common";
import { type Route, RouteKind, type RouteParams } from "../../navigation/routeModel";
import { type Outcome, type PaymentAttempt, PaymentProgress } from "./PaymentAttempt";
import { PaymentAttempts } from "./PaymentAttempts";

/** The details of a withdrawal that the user agrees to. */
type Terms = Pick<
  RouteParams<"PROMPT_CONFIRMATION_TO_SEND_CRYPTO_ROUTE">,
  "walletId" | "currency" | "addressNetwork" | "addressCurrency" | "addressTo" | "amount" | "fee" | "comment"
>;

/** A withdrawal that is restored from the route of the one-time code screen only has the required members. */
export type Withdrawal = Partial<Terms> &
  Pick<Terms, "currency" | "addressTo" | "amount"> & { withdrawId: Id };

/** If the server still has no record of a payment after this time, the payment wasn't made. */
const WITHDRAWAL_LIFE = 15 * 60_000;
/** To find a withdrawal whose answer was lost, the app searches this many of the wallet's newest ones. */
const SEARCHED_WITHDRAWALS = 20;

/** Sends withdrawals. Each of them is identified by the id that the server has given it. */
export class WithdrawalAttemptsService extends PaymentAttempts<Withdrawal> {
  private readonly _created = new Map<Id, Withdrawal>();

  constructor(root: ConstructorParameters<typeof PaymentAttempts>[0]) {
    super(root, "openWithdrawals", { made: "screenTitle.sendSuccess", failed: "sendCrypto.error.title" });
  }

  /** Remembers a withdrawal that the user still has to confirm. */
  add(withdrawal: Withdrawal): void {
    this._created.set(withdrawal.withdrawId, withdrawal);
  }

  getWithdrawal(withdrawId: Id): Withdrawal | undefined {
    return (
      this._created.get(withdrawId) ?? this._find(({ payment }) => payment.withdrawId === withdrawId)?.payment
    );
  }

  /**
   * Returns the id of an identical payment that was sent earlier and may have been made. Returns an error if no new
   * payment can be sent, because the outcome of a different one is still unknown. Also returns an error if the app has
   * just found out that an earlier payment was made, so that the user can read the message about it before they pay
   * again.
   */
  async findEarlier(terms: Terms): Promise<Either<Id | undefined>> {
    const isNewsOut = await this.checkOutcomes();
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

  protected override async _findSimilar(payment: Withdrawal): Promise<Either<readonly Transaction[]>> {
    const { addressTo, amount, fee, walletId, withdrawId } = payment;
    const newest = await this.root.tovrinWalletJsonRpcClient.call("wallets.transactions", {
      wallets_ids: walletId === undefined ? undefined : [walletId],
      types: ["withdraw"],
      limit: SEARCHED_WITHDRAWALS,
    });
    const isSum = (value: string) =>
      [amount, new BigNumber(amount).plus(fee || 0)].some((sum) => toFiniteBigNumber(value)?.eq(sum));
    // The transaction may have another id than the withdrawal, and may lack the address.
    const isSimilar = ({ id, from_amount, to_amount, front_info: { toAddress = addressTo } }: Transaction) =>
      id === withdrawId ||
      (toAddress.toLowerCase() === addressTo.toLowerCase() && (isSum(from_amount) || isSum(to_amount)));
    // Until the user has confirmed a withdrawal, its status is "created".
    const isConfirmed = ({ info }: Transaction) => info.withdraw?.status !== "created";
    return newest.success
      ? success(newest.right.items.filter((one) => isConfirmed(one) && isSimilar(one)))
      : newest;
  }

  protected override _getOutcomeOfMissing({ sentAt }: PaymentAttempt<Withdrawal>): Outcome {
    const isOver = this.root.time.now() > sentAt + WITHDRAWAL_LIFE;
    return { progress: isOver ? PaymentProgress.Refused : PaymentProgress.Missing };
  }

  protected override _showsOutcome(
    { payment }: PaymentAttempt<Withdrawal>,
    { kind, params }: Route,
  ): boolean {
    return kind === RouteKind.PROMPT_OTP_TO_SEND_CRYPTO_ROUTE && params.withdrawId === payment.withdrawId;
  }

  protected override _describe({ amount, currency, addressTo }: Withdrawal): string {
    return `${formatCryptoValue(amount)} ${currency} → ${shortenWalletAddress(addressTo)}`;
  }
}

/** Returns the same text for identical payments. */
function serializeTerms({
  walletId,
  addressNetwork,
  addressCurrency,
  addressTo,
  comment,
  ...money
}: Partial<Terms>): string {
  const [amount, fee] = [money.amount, money.fee].map((value) => toFiniteBigNumber(value || "0")?.toFixed());
  return JSON.stringify([walletId, addressNetwork, addressCurrency, addressTo, comment || "", amount, fee]);
}
