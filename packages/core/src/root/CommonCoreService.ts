import { BaseCoreService, type Disposer, NavigationContainerStateImpl } from "common";
import { UserPreferenceStateImpl } from "../localization";
import type { CommonNavigationState } from "../navigation";

/** Owns the objects that are created before the root and don't depend on it. */
export class CommonCoreService extends BaseCoreService {
  readonly navigationContainerState = new NavigationContainerStateImpl<CommonNavigationState>();
  readonly userPreferenceState = new UserPreferenceStateImpl();

  /**
   * Whether the root can be created. The core waits for the texts in the user's language, so that the app doesn't show
   * another language first.
   */
  override get initialized(): boolean {
    return super.initialized && this.userPreferenceState.isLoaded;
  }

  override subscribe(): Disposer {
    void this.userPreferenceState.load();
    return super.subscribe();
  }
}
