import { CommonActions, type NavigationState } from "@react-navigation/native";
import { type NavigatorRoute, type NavigatorState, ROOT, type ScreenName } from "../routeModel";

interface Navigation {
  dispatch(createAction: (state: NavigationState) => CommonActions.Action): void;
}

/** Shows one of the phone's tabs. Closes the screens on top of the tabs, and keeps the screens underneath. */
export function navigateToTab(navigation: Navigation, name: ScreenName, params?: object): void {
  navigation.dispatch((state) => {
    const position = state.routes.findLastIndex((route) => route.name === ROOT);
    const root: NavigatorRoute = state.routes[position] ?? { name: ROOT };
    const routes = [
      ...state.routes.slice(0, Math.max(position, 0)),
      { ...root, state: focusTab(root.state, { name, params }) },
    ];
    const next = { index: routes.length - 1, routes };
    return CommonActions.reset((position < 0 ? next : { ...state, ...next }) as NavigationState);
  });
}

function focusTab(state: NavigatorState = { routes: [] }, tab: NavigatorRoute): NavigatorState {
  const position = state.routes.findLastIndex(({ name }) => name === tab.name);
  if (position < 0) {
    return { ...state, index: state.routes.length, routes: [...state.routes, tab] };
  }
  const routes = state.routes.map((route, index) =>
    index === position ? { ...route, params: { ...route.params, ...tab.params } } : route,
  );
  return { ...state, index: position, routes };
}

/** Whether the stack contains the screen. Doesn't search the stacks that are nested in it. */
export function hasRouteInHistory(state: { routes: readonly { name: string }[] }, name: string): boolean {
  return state.routes.some((route) => route.name === name);
}
