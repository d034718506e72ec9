import type { Empty, TwoFaProof } from "api";
import type { Either, JsonRpcCaller } from "common";
import { action, makeObservable, observableShallow, runInAction } from "mobx";

export enum WithdrawalProgress {
  Sending,
  /** It may be paid. */
  Unanswered,
  Paid,
}

/**
 * Confirms withdrawals, and knows what became of each. Its screen may not see the answer: a window that is turned draws
 * another one in its place.
 */
export class WithdrawalAttemptsService {
  private readonly _progress = new Map<string, WithdrawalProgress>();
  private readonly _running = new Map<string, Promise<Either<Empty>>>();

  constructor(private readonly root: { readonly tovrinWalletJsonRpcClient: JsonRpcCaller }) {
    makeObservable<this, "_progress">(this, { _progress: observableShallow, reset: action });
  }

  /** Nothing for one that is still to be confirmed. */
  getProgress(withdrawId: string): WithdrawalProgress | undefined {
    return this._progress.get(withdrawId);
  }

  /** The server pays once, however often it is asked. */
  confirm(withdrawId: string, proof: TwoFaProof): Promise<Either<Empty>> {
    const running = this._running.get(withdrawId) ?? this._confirm(withdrawId, proof);
    this._running.set(withdrawId, running);
    return running;
  }

  reset(): void {
    this._progress.clear();
    this._running.clear();
  }

  private async _confirm(withdrawId: string, proof: TwoFaProof): Promise<Either<Empty>> {
    const before = this._progress.get(withdrawId);
    runInAction(() => this._progress.set(withdrawId, WithdrawalProgress.Sending));
    const answer = await this.root.tovrinWalletJsonRpcClient.call("wallets.withdrawals.confirm", {
      withdrawal_id: withdrawId,
      ...proof,
    });
    // Otherwise the user has signed out.
    if (this._running.delete(withdrawId)) {
      runInAction(() => {
        if (answer.success) {
          this._progress.set(withdrawId, WithdrawalProgress.Paid);
        } else if (before === WithdrawalProgress.Unanswered || answer.left.unansweredCall === "sent") {
          // A wrong code says nothing about the attempt before.
          this._progress.set(withdrawId, WithdrawalProgress.Unanswered);
        } else {
          this._progress.delete(withdrawId);
        }
      });
    }
    return answer;
  }
}
