import type { AppWindowStateService, Disposer } from "common";
import type { AccountIdStoreService, AppStateHelperService } from "core";
import { when } from "mobx";
import { runAfterSignIn } from "../messaging/runAfterSignIn";
import type { MobileNotificationPermissionsImpl } from "./MobileNotificationPermissions";

/** Right after the first sign-in, asks the user for permission to show notifications. */
export class CommonPrepareNotificationsService {
  constructor(
    private readonly root: {
      readonly accountIdStore: Pick<AccountIdStoreService, "events">;
      readonly appStateHelper: Pick<AppStateHelperService, "isReadyToShowUserInterface">;
      readonly appWindowState: Pick<AppWindowStateService, "isActive">;
      readonly notificationPermissions: Pick<MobileNotificationPermissionsImpl, "granted" | "ask">;
    },
  ) {}

  subscribe(): Disposer {
    const { appStateHelper, appWindowState, notificationPermissions } = this.root;
    return runAfterSignIn(this.root, async (signal) => {
      // Don't ask on top of the sign-in screens, because they may be asking for a fingerprint. Don't ask while another
      // app is in the foreground either, because Android would then deny the permission without asking the user.
      await when(() => appStateHelper.isReadyToShowUserInterface && appWindowState.isActive, { signal });
      if (!notificationPermissions.granted) {
        await notificationPermissions.ask();
      }
    });
  }
}
