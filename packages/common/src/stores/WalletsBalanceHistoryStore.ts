import type { JsonRpcResult } from "api";
import { action, makeObservable } from "mobx";
import type { Either, LoadOptions } from "../basics";
import type { JsonRpcCaller } from "../connection";
import { load } from "./load";
import { ServerValue } from "./ServerValue";

export type BalanceHistory = JsonRpcResult<"wallets.balance_history">;

/** What all wallets together were worth, oldest first. */
export class WalletsBalanceHistoryStoreImpl {
  private readonly _history = new ServerValue<BalanceHistory>();

  constructor(private readonly root: { readonly tovrinWalletJsonRpcClient: JsonRpcCaller }) {
    makeObservable(this, { reset: action });
  }

  getHistory(): BalanceHistory | undefined {
    return this._history.current;
  }

  refreshHistory(options?: LoadOptions): Promise<Either<BalanceHistory>> {
    return load(
      (callOptions) => this.root.tovrinWalletJsonRpcClient.call("wallets.balance_history", {}, callOptions),
      this._history.startLoad(),
      options,
    );
  }

  reset(): void {
    this._history.reset();
  }
}
