import type { WalletLimit } from "api";
import BigNumber from "bignumber.js";
import { type Either, type JsonRpcCaller, StaleAnswerFilter } from "common";
import { computed, makeObservable, observableRef, runInAction } from "mobx";
import { WalletLimitStatus } from "./WalletLimitStatus";

/** How much can still be sent from each wallet under the limits that the user has set. */
export class WalletLimitHelper {
  private _limits?: readonly WalletLimit[] = undefined;
  private readonly _loads = new StaleAnswerFilter();

  constructor(private readonly root: { readonly tovrinWalletJsonRpcClient: JsonRpcCaller }) {
    makeObservable<this, "_limits" | "_remaining">(this, { _limits: observableRef, _remaining: computed });
  }

  /** If this fails, the previously loaded limits still apply. */
  async refresh(): Promise<Either<{ limits: WalletLimit[] }>> {
    const accept = this._loads.start();
    const answer = await this.root.tovrinWalletJsonRpcClient.call("wallets.limits", {});
    if (answer.success && accept()) {
      runInAction(() => {
        this._limits = answer.right.limits;
      });
    }
    return answer;
  }

  /**
   * `undefined` if the wallet has no active limit, or if the limits haven't been loaded yet. Negative if the user has
   * already sent more than a new limit allows.
   */
  getCurrentRemainingLimit(walletId: string | undefined): string | undefined {
    const remaining = walletId === undefined ? undefined : this._remaining.get(walletId);
    return remaining?.toFixed();
  }

  private get _remaining(): ReadonlyMap<string, BigNumber> {
    const smallest = new Map<string, BigNumber>();
    for (const { wallet_id, status, limit, accrued } of this._limits ?? []) {
      if (status === WalletLimitStatus.Active) {
        const remaining = new BigNumber(limit).minus(accrued);
        smallest.set(wallet_id, BigNumber.min(smallest.get(wallet_id) ?? remaining, remaining));
      }
    }
    return smallest;
  }
}
