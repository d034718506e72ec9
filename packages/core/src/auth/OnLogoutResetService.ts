import { type Disposer, TWO_FA_SECRET } from "common";
import { runInAction } from "mobx";
import type { JsonKeyValueStoreImpl } from "../storage";
import type { AccountIdStoreService } from "./AccountIdStore";

interface Resettable {
  reset(): void;
}

/** Forgets what belongs to a user who is no longer signed in. */
export class OnLogoutResetServiceImpl {
  private _accountId?: string;

  constructor(
    private readonly root: {
      readonly accountIdStore: Pick<AccountIdStoreService, "events">;
      readonly accountStore: Resettable;
      readonly currencyStore: Resettable;
      readonly walletStore: Resettable;
      readonly exchangeAttempts: Resettable;
      readonly withdrawalAttempts: Resettable;
      readonly walletsBalanceHistoryStore: Resettable;
      readonly lastTransactionStore: Resettable;
      readonly currenciesRateStore: Resettable;
      readonly currenciesRateHistoryStore: Resettable;
      readonly activeSessionsStore: Resettable;
      readonly accountDocumentStore: Resettable;
      readonly transactionReportHelper: Resettable;
      readonly retryStrategyState: Resettable;
      readonly navigation: Resettable;
      readonly rpcTimeoutErrorVisibility: Resettable;
      readonly pushAdvert: { close(): void };
      readonly flashMessage: { forgetUser(): void };
      readonly navigationAnalyticsService: Resettable;
      readonly analyticsNotificationService: Resettable;
      readonly jsonKeyValueStore: Pick<JsonKeyValueStoreImpl, "delete">;
      readonly jsonSecureKeyValueStore: Pick<JsonKeyValueStoreImpl, "delete">;
    },
  ) {}

  subscribe(): Disposer {
    return this.root.accountIdStore.events.domain.listen(({ args }) => {
      const previousId = this._accountId;
      this._accountId = args.at(0);
      if (previousId !== undefined) {
        // In one action, so that no view sees the data of a user half gone.
        runInAction(() => {
          this._resetData();
          this._resetScreens();
        });
      } else if (this._accountId === undefined) {
        // He went while the app was closed, or never came in: the screen that a link opened waits for the next one.
        runInAction(() => this._resetData());
      }
    });
  }

  private _resetData(): void {
    const { root } = this;
    root.accountStore.reset();
    root.currencyStore.reset();
    root.walletStore.reset();
    root.exchangeAttempts.reset();
    root.withdrawalAttempts.reset();
    root.walletsBalanceHistoryStore.reset();
    root.lastTransactionStore.reset();
    root.currenciesRateStore.reset();
    root.currenciesRateHistoryStore.reset();
    root.activeSessionsStore.reset();
    root.accountDocumentStore.reset();
    root.transactionReportHelper.reset();
    root.retryStrategyState.reset();
    // A setup key and a deposit address.
    void root.jsonSecureKeyValueStore.delete(TWO_FA_SECRET);
    void root.jsonKeyValueStore.delete("screenParams");
  }

  private _resetScreens(): void {
    this.root.navigation.reset();
    this.root.rpcTimeoutErrorVisibility.reset();
    this.root.pushAdvert.close();
    this.root.flashMessage.forgetUser();
    this.root.navigationAnalyticsService.reset();
    this.root.analyticsNotificationService.reset();
  }
}
