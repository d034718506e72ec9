import { BaseCoreService, type Disposer, NavigationContainerStateImpl } from "common";
import { UserPreferenceStateImpl } from "../localization";
import type { CommonNavigationState } from "../navigation";

/** Owns the objects that are created before the root and don't depend on it. */
export class CommonCoreService extends BaseCoreService {
  readonly navigationContainerState = new NavigationContainerStateImpl<CommonNavigationState>();
  readonly userPreferenceState = new UserPreferenceStateImpl();

  /**
   * Whether everything that the root needs has been loaded. This includes the user's language, so that no text ever
   * appears in a different one.
   */
  override get initialized(): boolean {
    return super.initialized && this.userPreferenceState.isLoaded;
  }

  override subscribe(): Disposer {
    void this.userPreferenceState.load();
    return super.subscribe();
  }
}
