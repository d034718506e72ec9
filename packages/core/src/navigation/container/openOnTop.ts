import {
  getActionFromState,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
} from "@react-navigation/native";
import { ROOT, type StackState } from "../routeModel";

/** What lies below a screen that a link opens. */
export const HOME = {
  initialRouteName: ROOT,
  screens: { [ROOT]: { initialRouteName: "ListWallets", screens: {} } },
};

/** Shows screens over those that are there. A main screen has its place below them. */
export function openOnTop(ref: NavigationContainerRef<ParamListBase>, next: StackState): void {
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
  // Of two links to the same screen the later one counts. The screen starts anew: it may hold what belongs to the first.
  const isSameScreen = state.routes[state.index]?.name === screens[0]?.name;
  const routes = [...state.routes.slice(0, state.index + (isSameScreen ? 0 : 1)), ...screens];
  ref.resetRoot({ ...state, index: routes.length - 1, routes } as NavigationState);
}
