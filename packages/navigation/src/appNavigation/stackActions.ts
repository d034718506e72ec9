import { CommonActions, type NavigationAction, type NavigationState } from "@react-navigation/native";
import { hasRouteInHistory, pickParams, ROOT, type ScreenName, type ScreenParams } from "core";
import { useCallback } from "react";

interface Navigation {
  dispatch(action: NavigationAction | ((state: NavigationState) => NavigationAction)): void;
}

/** The stack with nothing but one main screen: a tab of the phone, a page of the wide layout. */
export function createTabState(name: ScreenName, params?: object) {
  return { index: 0, routes: [{ name: ROOT, state: { index: 0, routes: [{ name, params }] } }] };
}

export function goToSmallHomeStackTab<Tab extends ScreenName>(
  name: Tab,
  navigation: Navigation,
  params?: ScreenParams[Tab],
): void {
  navigation.dispatch(CommonActions.reset(createTabState(name, params)));
}

/**
 * Hands a picked value to the form that asked for it, in either layout: back to the form, its other parameters kept. A
 * picker that a link opened makes way for the form.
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
 * Shows how something ended in the place of the screens that led there, in either layout. Of `params` it gets what it
 * takes.
 */
export function replaceWithResult<Name extends ScreenName>(
  navigation: Navigation,
  name: Name,
  params: ScreenParams[Name] & object,
  isLeading: (name: string) => boolean,
): void {
  navigation.dispatch((state) => {
    const isKept = (screen: { name: string }) => !isLeading(screen.name);
    const routes = [...state.routes.filter(isKept), { name, params: pickParams(name, params) }];
    const history = (state.history as NavigationState["routes"] | undefined)?.filter(isKept);
    return CommonActions.reset({ ...state, index: routes.length - 1, routes, history } as NavigationState);
  });
}

/** The screens up to the one on show. The wide layout keeps the pages before that one apart, in the history. */
export function getRouteHistory({ history = [], routes }: NavigationState): NavigationState["routes"] {
  return [...(history as typeof routes), ...routes];
}

/** In either layout. The pages of the wide one know no action that replaces. */
export function replaceLastScreen(state: NavigationState, name: string, params?: object): NavigationAction {
  const routes = [...state.routes.slice(0, -1), { name, params }];
  return CommonActions.reset({ ...state, routes } as NavigationState);
}
