import { CommonActions, type NavigationAction, type NavigationState } from "@react-navigation/native";
import { hasRouteInHistory, ROOT, type ScreenName, type ScreenParams } from "core";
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
      navigation.dispatch((state) => {
        // The wide layout keeps the pages before this one apart.
        const earlier = (state.history ?? []) as { name: string }[];
        return hasRouteInHistory({ routes: [...earlier, ...state.routes] }, name)
          ? CommonActions.navigate(name, params, { merge: true, pop: true })
          : replaceLast(state, name, params);
      }),
    [navigation],
  );
}

/** In either layout. The pages of the wide one know no action that replaces. */
export function replaceLast(state: NavigationState, name: string, params?: object): NavigationAction {
  const routes = [...state.routes.slice(0, -1), { name, params }];
  return CommonActions.reset({ ...state, routes } as NavigationState);
}
