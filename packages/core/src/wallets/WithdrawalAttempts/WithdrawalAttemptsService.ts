import { CommonErrorCode, type Empty, type TwoFaProof } from "api";
import { type Either, type ErrorObject, getErrorCode, type JsonRpcCaller } from "common";
import { action, makeObservable, observableShallow, runInAction } from "mobx";
import type { RouteParams } from "../../navigation";

export enum WithdrawalProgress {
  Sending,
  /** It may be paid. */
  Unanswered,
  Paid,
}

type Withdrawal = Pick<
  RouteParams<"PROMPT_OTP_TO_SEND_CRYPTO_ROUTE">,
  "withdrawId" | "amount" | "currency" | "addressTo"
>;

/** The server says these of the withdrawal itself: it was not paid. */
const REFUSALS: readonly unknown[] = [
  CommonErrorCode.InvalidParams,
  CommonErrorCode.WalletInsufficientFunds,
  CommonErrorCode.AmountTooSmall,
  CommonErrorCode.EstimatedFeeChanged,
  CommonErrorCode.InvalidAddress,
  CommonErrorCode.CurrencyActionUnavailable,
  CommonErrorCode.LimitExceeded,
  CommonErrorCode.WalletTransactionBlocked,
];

/**
 * Confirms withdrawals, and knows what became of each. Its screen may not see the answer: a window that is turned draws
 * another one in its place.
 */
export class WithdrawalAttemptsService {
  private readonly _attempts = new Map<string, { withdrawal: Withdrawal; progress: WithdrawalProgress }>();
  private readonly _running = new Map<string, Promise<Either<Empty>>>();

  constructor(private readonly root: { readonly tovrinWalletJsonRpcClient: JsonRpcCaller }) {
    makeObservable<this, "_attempts">(this, { _attempts: observableShallow, reset: action });
  }

  /** Nothing for one that is still to be confirmed. */
  getProgress(withdrawId: string): WithdrawalProgress | undefined {
    return this._attempts.get(withdrawId)?.progress;
  }

  /** Who wants to send the same again, while nobody knows whether it was paid, means this one. */
  findOpen({ amount, currency, addressTo }: Omit<Withdrawal, "withdrawId">): string | undefined {
    return [...this._attempts.values()].find(
      ({ withdrawal, progress }) =>
        progress !== WithdrawalProgress.Paid &&
        withdrawal.currency === currency &&
        withdrawal.addressTo === addressTo &&
        Number(withdrawal.amount) === Number(amount),
    )?.withdrawal.withdrawId;
  }

  /** The server pays once, however often it is asked. */
  confirm(withdrawal: Withdrawal, proof: TwoFaProof): Promise<Either<Empty>> {
    const { withdrawId } = withdrawal;
    const running = this._running.get(withdrawId) ?? this._confirm(withdrawal, proof);
    this._running.set(withdrawId, running);
    return running;
  }

  reset(): void {
    this._attempts.clear();
    this._running.clear();
  }

  private async _confirm(withdrawal: Withdrawal, proof: TwoFaProof): Promise<Either<Empty>> {
    const { withdrawId } = withdrawal;
    const wasUnanswered = this.getProgress(withdrawId) === WithdrawalProgress.Unanswered;
    const keep = (progress: WithdrawalProgress) => this._attempts.set(withdrawId, { withdrawal, progress });
    runInAction(() => keep(WithdrawalProgress.Sending));
    const answer = await this.root.tovrinWalletJsonRpcClient.call("wallets.withdrawals.confirm", {
      withdrawal_id: withdrawId,
      ...proof,
    });
    // Otherwise the user has signed out.
    if (this._running.delete(withdrawId)) {
      runInAction(() => {
        if (answer.success) {
          keep(WithdrawalProgress.Paid);
        } else if (answer.left.unansweredCall === "sent" || (wasUnanswered && !isRefusal(answer.left))) {
          // A wrong code says nothing about the attempt before.
          keep(WithdrawalProgress.Unanswered);
        } else {
          this._attempts.delete(withdrawId);
        }
      });
    }
    return answer;
  }
}

function isRefusal(error: ErrorObject): boolean {
  return REFUSALS.includes(getErrorCode(error));
}
