import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  StackActions,
} from "@react-navigation/native";
import {
  getScreenBelow,
  getWideCardOfScreen,
  hasRouteInHistory,
  nameToKindMap,
  navigateToTab,
  ROOT,
  type ScreenName,
} from "core";
import type { AppNavigation } from "./AppNavigation";
import { createTabState } from "./stackActions";
import type { CurrentScreen } from "./useCurrentScreen";

/** On the phone each step is a screen over the tabs. */
export function createPhoneNavigation(
  here: CurrentScreen,
  backWith: AppNavigation["backWith"],
): AppNavigation {
  const { dispatch } = here;
  const back = () => {
    if (here.canGoBack()) {
      here.goBack();
    } else {
      goToScreenBelow(here, here.route);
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
          : CommonActions.reset(createTabState("ListWallets")),
      ),
    end: back,
    keep: here.setParams,
  };
}

/** The way back from a screen that stands alone. */
export function goToScreenBelow(
  navigation: Pick<CurrentScreen, "dispatch">,
  { name, params }: CurrentScreen["route"],
): void {
  const below = getScreenBelow(nameToKindMap[name], "phone", params);
  navigation.dispatch((state) => createReplacement(state, below));
}

/** In the place of the last screen of the stack. A tab takes that of all, also of another tab. */
function createReplacement(state: NavigationState, name: ScreenName, params?: object): NavigationAction {
  return state.type === "stack" && state.routeNames.includes(name)
    ? StackActions.replace(name, params)
    : CommonActions.reset(createTabState(name, params));
}

/** A screen with its menu below it. */
function createStack(name: ScreenName): NavigationAction {
  const menu = getWideCardOfScreen(name)?.page;
  const routes = [{ name: ROOT }, ...(menu ? [{ name: menu }] : []), { name }];
  return CommonActions.reset({ index: routes.length - 1, routes });
}
