import type { AppWindowStateService, Disposer, NavigationContainerStateImpl } from "common";
import {
  type AccountIdStoreService,
  type AppStateHelperService,
  type CommonNavigationState,
  routesWithoutAds,
} from "core";
import { when } from "mobx";
import { runAfterSignIn } from "../messaging/runAfterSignIn";
import type { MobileNotificationPermissionsImpl } from "./MobileNotificationPermissions";

/** After the first sign-in, asks the user for permission to show notifications. */
export class CommonPrepareNotificationsService {
  constructor(
    private readonly root: {
      readonly accountIdStore: Pick<AccountIdStoreService, "events">;
      readonly appStateHelper: Pick<AppStateHelperService, "isReadyToShowUserInterface">;
      readonly appWindowState: Pick<AppWindowStateService, "isActive">;
      readonly navigationContainerState: Pick<
        NavigationContainerStateImpl<CommonNavigationState>,
        "latestState"
      >;
      readonly notificationPermissions: Pick<MobileNotificationPermissionsImpl, "granted" | "ask">;
    },
  ) {}

  subscribe(): Disposer {
    return runAfterSignIn(this.root, async (signal) => {
      await when(() => this._isFreeToAnswer, { signal });
      if (!this.root.notificationPermissions.granted) {
        await this.root.notificationPermissions.ask();
      }
    });
  }

  /**
   * Whether the app can ask for the permission now. It must not ask on screens where adverts aren't allowed, such as
   * prompts and payments. It can't ask while another app is in the foreground, because Android would then deny the
   * permission without asking the user.
   */
  private get _isFreeToAnswer(): boolean {
    const { appStateHelper, appWindowState, navigationContainerState } = this.root;
    const route = navigationContainerState.latestState?.at(-1)?.route;
    return (
      appWindowState.isActive &&
      appStateHelper.isReadyToShowUserInterface &&
      route !== undefined &&
      !routesWithoutAds.has(route.kind)
    );
  }
}
