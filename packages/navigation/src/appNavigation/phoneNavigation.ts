import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  StackActions,
} from "@react-navigation/native";
import {
  getDefaultPreviousScreen,
  getWideCardOfScreen,
  hasRouteInHistory,
  nameToKindMap,
  navigateToTab,
  ROOT,
  type ScreenName,
} from "core";
import type { AppNavigation } from "./AppNavigation";
import { createMainScreenState } from "./stackActions";
import type { CurrentScreen } from "./useCurrentScreen";

/** Implements the navigation for the phone, where each step is a screen on top of the tabs. */
export function createPhoneNavigation(
  here: CurrentScreen,
  backWith: AppNavigation["backWith"],
): AppNavigation {
  const { dispatch } = here;
  const back = () => {
    if (here.canGoBack()) {
      here.goBack();
    } else {
      goToDefaultPreviousScreen(here, here.route);
    }
  };
  return {
    open(name: ScreenName, params?: object) {
      if (here.isInReach(name)) {
        dispatch(CommonActions.navigate(name, params));
      } else {
        navigateToTab(here, name, params);
      }
    },
    replace: (name: ScreenName, params?: object) =>
      dispatch((state) => createReplacement(state, name, params)),
    back,
    backTo: (name) =>
      dispatch((state) =>
        hasRouteInHistory(state, name)
          ? CommonActions.navigate(name, undefined, { merge: true, pop: true })
          : createStack(name),
      ),
    backWith,
    home: () =>
      dispatch((state) =>
        hasRouteInHistory(state, ROOT)
          ? StackActions.popTo(ROOT)
          : CommonActions.reset(createMainScreenState("ListWallets")),
      ),
    closeStep: back,
    saveInRoute: here.setParams,
  };
}

/**
 * Replaces this screen with the one that its route defines as the previous one. Call this to go back if no previous
 * screen is open, for example because a link has opened this one.
 */
export function goToDefaultPreviousScreen(
  navigation: Pick<CurrentScreen, "dispatch">,
  { name, params }: CurrentScreen["route"],
): void {
  const below = getDefaultPreviousScreen(nameToKindMap[name], "phone", params);
  navigation.dispatch((state) => createReplacement(state, below));
}

/** Replaces the current screen. If the new screen is a tab, it replaces the whole stack. */
function createReplacement(state: NavigationState, name: ScreenName, params?: object): NavigationAction {
  return state.type === "stack" && state.routeNames.includes(name)
    ? StackActions.replace(name, params)
    : CommonActions.reset(createMainScreenState(name, params));
}

/**
 * Replaces the whole stack. The tabs are at the bottom, and the screen is on top of them. If the screen belongs to a
 * settings menu, the menu is in between.
 */
function createStack(name: ScreenName): NavigationAction {
  const menu = getWideCardOfScreen(name)?.page;
  const routes = [{ name: ROOT }, ...(menu ? [{ name: menu }] : []), { name }];
  return CommonActions.reset({ index: routes.length - 1, routes });
}
