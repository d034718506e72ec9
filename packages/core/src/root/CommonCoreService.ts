import { BaseCoreService, type Disposer, NavigationContainerStateImpl } from "common";
import { UserPreferenceStateImpl } from "../localization";
import type { CommonNavigationState } from "../navigation";

/** What exists before the root and does not know it. */
export class CommonCoreService extends BaseCoreService {
  readonly navigationContainerState = new NavigationContainerStateImpl<CommonNavigationState>();
  readonly userPreferenceState = new UserPreferenceStateImpl();

  /** Nobody ever sees a text before the language is known. */
  override get initialized(): boolean {
    return super.initialized && this.userPreferenceState.isLoaded;
  }

  override subscribe(): Disposer {
    void this.userPreferenceState.load();
    return super.subscribe();
  }
}
