import type { Account, JsonRpcResult } from "api";
import { action, makeObservable } from "mobx";
import type { Either, LoadOptions } from "../basics";
import type { JsonRpcCaller } from "../connection";
import { load } from "./load";
import { ServerValue } from "./ServerValue";

export type BalanceHistory = JsonRpcResult<"wallets.balance_history">;

/** What all wallets together were worth, oldest first, in the fiat currency that the user counts in. */
export class WalletsBalanceHistoryStoreImpl {
  /** The server doesn't say in which currency the amounts are. */
  private readonly _loaded = new ServerValue<{ fiat: string | undefined; history: BalanceHistory }>();

  constructor(
    private readonly root: {
      readonly accountStore: { readonly account?: Pick<Account, "base_fiat"> };
      readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
    },
  ) {
    makeObservable(this, { reset: action });
  }

  /** Nothing from the moment at which the user counts in another currency until it is loaded anew. */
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
