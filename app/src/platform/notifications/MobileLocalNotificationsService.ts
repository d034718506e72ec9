/*
 * Sends the context of each notification event that `readEvent` can read to two receivers: the
 * `income` bus and the headless handler. Foreground events and the initial context, which is read
 * once per `subscribe` call, both end in `_handle`. Independently of that, account events clear
 * the displayed notifications.
 */
import {
  BusImpl,
  batchDisposers,
  type Disposer,
  type Either,
  type LocalNotificationContext,
  reportUnexpectedError,
} from "common";
import { type AccountIdStoreService, INITIALIZE } from "core";
import type { LocalNotificationsLocationSourceImpl } from "./LocalNotificationsLocationSource";
import { MobileHeadlessLocalNotificationsImpl } from "./MobileHeadlessLocalNotifications";
import { notifee } from "./notifee";

/** Handles notification events while the app is in the foreground. */
export class MobileLocalNotificationsService {
  readonly income = new BusImpl<[LocalNotificationContext]>();

  constructor(
    private readonly root: {
      readonly accountIdStore: Pick<AccountIdStoreService, "events">;
      readonly headlessLocalNotifications: { handle(context: LocalNotificationContext): Promise<Either> };
      readonly localNotificationsLocationSource: Pick<
        LocalNotificationsLocationSourceImpl,
        "getInitialContext"
      >;
    },
  ) {}

  subscribe(): Disposer {
    void this._handleInitial();
    return batchDisposers(
      this._clearForNextUser(),
      notifee.onForegroundEvent((event) => {
        const context = MobileHeadlessLocalNotificationsImpl.readEvent(event);
        if (context) {
          this._handle(context);
        }
      }),
    );
  }

  /** Removes all notifications when a user signs in or out, and when the app starts without a signed-in user. */
  private _clearForNextUser(): Disposer {
    return this.root.accountIdStore.events.domain.listen(({ theme, args: [accountId] }) => {
      // INITIALIZE with an account ID is the one case that keeps the notifications, so they
      // outlast a restart with a signed-in user. Every other theme clears them, with or without an
      // ID.
      if (theme !== INITIALIZE || accountId === undefined) {
        notifee.cancelDisplayedNotifications().catch(reportUnexpectedError);
      }
    });
  }

  private async _handleInitial(): Promise<void> {
    const initial = await this.root.localNotificationsLocationSource.getInitialContext();
    if (initial.success) {
      this._handle(initial.right);
    }
  }

  private _handle(context: LocalNotificationContext): void {
    // The bus gets the context before the headless handler starts, and nothing waits for the
    // handler's result.
    this.income.send(context);
    void this.root.headlessLocalNotifications.handle(context);
  }
}
