import type { Account, JsonRpcResult } from "api";
import { action, makeObservable } from "mobx";
import type { Either, LoadOptions } from "../basics";
import type { JsonRpcCaller } from "../connection";
import { load } from "./load";
import { ServerValue } from "./ServerValue";

export type BalanceHistory = JsonRpcResult<"wallets.balance_history">;

/** The user's total balance over time, oldest first, in their fiat currency. */
export class WalletsBalanceHistoryStoreImpl {
  /** Stores the currency as well, because the server doesn't return it with the amounts. */
  private readonly _loaded = new ServerValue<{ fiat: string | undefined; history: BalanceHistory }>();

  constructor(
    private readonly root: {
      readonly accountStore: { readonly account?: Pick<Account, "base_fiat"> };
      readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
    },
  ) {
    makeObservable(this, { reset: action });
  }

  /** Returns `undefined` after the user has chosen another fiat currency, until the history has been reloaded. */
  getHistory(): BalanceHistory | undefined {
    const loaded = this._loaded.current;
    return loaded?.fiat === this._fiat ? loaded?.history : undefined;
  }

  refreshHistory(options?: LoadOptions): Promise<Either<BalanceHistory>> {
    const fiat = this._fiat;
    const publish = this._loaded.startLoad();
    return load(
      (callOptions) => this.root.tovrinWalletJsonRpcClient.call("wallets.balance_history", {}, callOptions),
      (history) => publish({ fiat, history }),
      options,
    );
  }

  reset(): void {
    this._loaded.reset();
  }

  private get _fiat(): string | undefined {
    return this.root.accountStore.account?.base_fiat;
  }
}
