import {
  getActionFromState,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
} from "@react-navigation/native";
import { ROOT, type StackState } from "../routeModel";

/** Tells React Navigation that the wallet list is the first screen, below those that a link opens. */
export const HOME = {
  initialRouteName: ROOT,
  screens: { [ROOT]: { initialRouteName: "ListWallets", screens: {} } },
};

/** Opens screens on top of the current ones, or inside `Root` if they are tabs or pages. */
export function openScreensOnTop(ref: NavigationContainerRef<ParamListBase>, next: StackState): void {
  const state = ref.getRootState();
  if (!state) {
    return;
  }
  const screens = next.routes.slice(next.routes.findLastIndex(({ name }) => name === ROOT) + 1);
  if (screens.length === 0) {
    const action = getActionFromState(next, HOME);
    if (action) {
      ref.dispatch({ ...action, target: state.key });
    }
    return;
  }
  // If a link opens the screen that is already visible, replace that screen instead of reusing it. It may contain data
  // that belongs to the previous link.
  const isSameScreen = state.routes[state.index]?.name === screens[0]?.name;
  const routes = [...state.routes.slice(0, state.index + (isSameScreen ? 0 : 1)), ...screens];
  ref.resetRoot({ ...state, index: routes.length - 1, routes } as NavigationState);
}
