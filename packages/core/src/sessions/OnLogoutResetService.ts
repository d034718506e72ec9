import type { Disposer } from "common";
import { runInAction } from "mobx";
import { type AccountIdStoreService, SWITCH } from "../auth/AccountIdStore";
import type { JsonKeyValueStoreImpl } from "../platform";

interface Resettable {
  reset(): void;
}

/** Forgets what belongs to a user who is no longer signed in. */
export class OnLogoutResetServiceImpl {
  constructor(
    private readonly root: {
      readonly accountIdStore: Pick<AccountIdStoreService, "events">;
      readonly accountStore: Resettable;
      readonly currencyStore: Resettable;
      readonly walletStore: Resettable;
      readonly walletsBalanceHistoryStore: Resettable;
      readonly lastTransactionStore: Resettable;
      readonly currenciesRateStore: Resettable;
      readonly currenciesRateHistoryStore: Resettable;
      readonly activeSessionsStore: Resettable;
      readonly accountDocumentStore: Resettable;
      readonly retryStrategyState: Resettable;
      readonly jsonKeyValueStore: Pick<JsonKeyValueStoreImpl, "delete">;
      readonly jsonSecureKeyValueStore: Pick<JsonKeyValueStoreImpl, "delete">;
    },
  ) {}

  subscribe(): Disposer {
    return this.root.accountIdStore.events.domain.listen(({ theme, args }) => {
      // He may also have gone while the app was closed, or because another one took his place.
      if (theme === SWITCH || args.at(0) === undefined) {
        this._reset();
      }
    });
  }

  private _reset(): void {
    const { root } = this;
    // In one action, so that no view sees the data of a user half gone.
    runInAction(() => {
      root.accountStore.reset();
      root.currencyStore.reset();
      root.walletStore.reset();
      root.walletsBalanceHistoryStore.reset();
      root.lastTransactionStore.reset();
      root.currenciesRateStore.reset();
      root.currenciesRateHistoryStore.reset();
      root.activeSessionsStore.reset();
      root.accountDocumentStore.reset();
      root.retryStrategyState.reset();
    });
    // A setup key and a deposit address.
    void root.jsonSecureKeyValueStore.delete("twoFaSecret");
    void root.jsonKeyValueStore.delete("screenParams");
  }
}
