import type { DebugState, LayoutHelperStateImpl, NavigationContainerStateImpl } from "common";
import { type CommonNavigationState, commonToLarge, commonToSmall, readOutsideLink } from "../routeModel";
import type { JugglerNavigationContainer } from "./JugglerNavigationContainer";

/** Leads to any place of the app from where there is no screen to start from. */
export class BaseNavigationImpl {
  constructor(
    private readonly root: {
      readonly debug: Pick<DebugState, "debugEnabled">;
      readonly layoutHelperState: Pick<LayoutHelperStateImpl, "isLarge">;
      readonly navigationContainer: Pick<JugglerNavigationContainer, "ref">;
      readonly navigationContainerState: Pick<
        NavigationContainerStateImpl<CommonNavigationState>,
        "setState"
      >;
    },
  ) {}

  openPath(path: string): void {
    const { debug, layoutHelperState, navigationContainer, navigationContainerState } = this.root;
    const list = readOutsideLink(path, debug);
    if (navigationContainer.ref) {
      navigationContainer.ref.resetRoot(
        layoutHelperState.isLarge ? commonToLarge(list) : commonToSmall(list),
      );
    } else {
      // The container starts from there.
      navigationContainerState.setState(list);
    }
  }
}
