import { CommonActions, type NavigationAction, type NavigationState } from "@react-navigation/native";
import { hasRouteInHistory, pickAcceptedParams, ROOT, type ScreenName, type ScreenParams } from "core";
import { useCallback } from "react";

interface Navigation {
  dispatch(action: NavigationAction | ((state: NavigationState) => NavigationAction)): void;
}

/** Creates a stack that contains a single main screen: a tab on the phone, or a page in the wide layout. */
export function createMainScreenState(name: ScreenName, params?: object) {
  return { index: 0, routes: [{ name: ROOT, state: { index: 0, routes: [{ name, params }] } }] };
}

export function goToSmallHomeStackTab<Tab extends ScreenName>(
  name: Tab,
  navigation: Navigation,
  params?: ScreenParams[Tab],
): void {
  navigation.dispatch(CommonActions.reset(createMainScreenState(name, params)));
}

/**
 * Returns a function that goes back to the form that asked for a value, and passes it the picked value. The form keeps
 * its other parameters. If a link has opened the picker without the form, the form replaces the picker. Works in both
 * layouts.
 */
export function useStackNavigateBack(
  navigation: Navigation,
): <Name extends ScreenName>(name: Name, params: Partial<ScreenParams[Name]>) => void {
  return useCallback(
    (name, params) =>
      navigation.dispatch((state) =>
        hasRouteInHistory({ routes: getRouteHistory(state) }, name)
          ? CommonActions.navigate(name, params, { merge: true, pop: true })
          : replaceLastScreen(state, name, params),
      ),
    [navigation],
  );
}

/**
 * Replaces all screens that led to a result with the screen that shows the result. The result screen only receives the
 * `params` that it accepts. Works in both layouts.
 */
export function replaceWithResultScreen<Name extends ScreenName>(
  navigation: Navigation,
  name: Name,
  params: ScreenParams[Name] & object,
  isLeading: (name: string) => boolean,
): void {
  navigation.dispatch((state) => {
    const isKept = (screen: { name: string }) => !isLeading(screen.name);
    const routes = [...state.routes.filter(isKept), { name, params: pickAcceptedParams(name, params) }];
    const history = (state.history as NavigationState["routes"] | undefined)?.filter(isKept);
    return CommonActions.reset({ ...state, index: routes.length - 1, routes, history } as NavigationState);
  });
}

/** Returns all screens up to the current one. The wide layout keeps the previous pages separately, in `history`. */
export function getRouteHistory({ history = [], routes }: NavigationState): NavigationState["routes"] {
  return [...(history as typeof routes), ...routes];
}

/**
 * Replaces the last screen in either layout. `StackActions.replace` doesn't work for the pages of the wide layout,
 * because they aren't in a stack navigator.
 */
export function replaceLastScreen(state: NavigationState, name: string, params?: object): NavigationAction {
  const routes = [...state.routes.slice(0, -1), { name, params }];
  return CommonActions.reset({ ...state, routes } as NavigationState);
}
