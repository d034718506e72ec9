/*
 * Gives the current screen a path for usage events, from the sign-in navigation or else from the
 * page stack.
 */
import type { AuthStackNavigationImpl, NavigationContainerStateImpl } from "common";
import { type CommonNavigationState, stateToAnalyticsPath } from "../navigation/routeModel";

/** Returns the path by which usage events identify the current screen. */
export function getCurrentScreenPath(root: {
  readonly authStackNavigation: Pick<AuthStackNavigationImpl, "getAuthStackRoute">;
  readonly navigationContainerState: Pick<NavigationContainerStateImpl<CommonNavigationState>, "latestState">;
}): string {
  const state = root.navigationContainerState.latestState;
  // A sign-in route covers the pages, so it comes first. Without either, the path is empty.
  return root.authStackNavigation.getAuthStackRoute() ?? (state ? stateToAnalyticsPath(state) : "");
}
