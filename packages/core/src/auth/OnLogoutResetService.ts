import { type Disposer, TWO_FA_SECRET } from "common";
import { runInAction } from "mobx";
import type { JsonKeyValueStoreImpl } from "../storage";
import type { AccountIdStoreService } from "./AccountIdStore";

/** Services that depend on the signed-in user, in the order in which they are reset. */
const DATA = [
  "accountStore",
  "currencyStore",
  "walletStore",
  "walletsBalanceHistoryStore",
  "lastTransactionStore",
  "currenciesRateStore",
  "currenciesRateHistoryStore",
  "activeSessionsStore",
  "accountDocumentStore",
  "transactionReportHelper",
  "retryStrategyState",
  "criticalErrorState",
  "userStatusErrorDetector",
  "otp",
] as const;

/** Services that remember which screens the user has opened, and what happened there. */
const SCREENS = [
  "navigation",
  "rpcTimeoutErrorVisibility",
  "navigationAnalyticsService",
  "analyticsNotificationService",
] as const;

type Resettable = { readonly [Name in (typeof DATA | typeof SCREENS)[number]]: { reset(): void } };

/** Clears the data of a user who is no longer signed in. */
export class OnLogoutResetServiceImpl {
  private _accountId?: string;

  constructor(
    private readonly root: Resettable & {
      readonly accountIdStore: Pick<AccountIdStoreService, "events">;
      readonly pushAdvert: { close(): void };
      readonly flashMessage: { forgetUser(): void };
      readonly jsonKeyValueStore: Pick<JsonKeyValueStoreImpl, "delete">;
      readonly jsonSecureKeyValueStore: Pick<JsonKeyValueStoreImpl, "delete">;
    },
  ) {}

  subscribe(): Disposer {
    return this.root.accountIdStore.events.domain.listen(({ args }) => {
      const previousId = this._accountId;
      this._accountId = args.at(0);
      if (previousId !== undefined) {
        // Use a single action, so that no view renders while only part of the data is gone.
        runInAction(() => {
          this._resetData();
          this._resetScreens();
        });
      } else if (this._accountId === undefined) {
        // No user was signed in, so only delete what an expired session or an unfinished sign-in may have left behind.
        // Keep the screens, because the next user may want to see a screen that a link has opened.
        runInAction(() => this._resetData());
      }
    });
  }

  private _resetData(): void {
    this._reset(DATA);
    // Delete these records, because they contain a setup key for one-time codes and a deposit address.
    void this.root.jsonSecureKeyValueStore.delete(TWO_FA_SECRET);
    void this.root.jsonKeyValueStore.delete("screenParams");
  }

  private _resetScreens(): void {
    this._reset(SCREENS);
    this.root.pushAdvert.close();
    this.root.flashMessage.forgetUser();
  }

  private _reset(members: readonly (keyof Resettable)[]): void {
    for (const member of members) {
      this.root[member].reset();
    }
  }
}
