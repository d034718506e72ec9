/*
 * Derives a url for usage events from whatever is on top: the sign-in route if there is one,
 * otherwise the page stack.
 */
import type { AuthStackNavigationImpl, NavigationContainerStateImpl } from "common";
import { type CommonNavigationState, stateToAnalyticsPath } from "../navigation/routeModel";

/** What the user is looking at, as usage events tell it. */
export function getPageUrl(root: {
  readonly authStackNavigation: Pick<AuthStackNavigationImpl, "getAuthStackRoute">;
  readonly navigationContainerState: Pick<NavigationContainerStateImpl<CommonNavigationState>, "latestState">;
}): string {
  const state = root.navigationContainerState.latestState;
  // Before any page state exists, the result is an empty text.
  return root.authStackNavigation.getAuthStackRoute() ?? (state ? stateToAnalyticsPath(state) : "");
}
