import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  StackActions,
} from "@react-navigation/native";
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

/** The phone's way back from a screen that may be the only one: that tab comes in its place. */
export function goBackOrFallbackToTab(
  tab: ScreenName,
  navigation: Navigation & { canGoBack(): boolean; goBack(): void },
): void {
  if (navigation.canGoBack()) {
    navigation.goBack();
  } else {
    goToSmallHomeStackTab(tab, navigation);
  }
}

/**
 * Takes a screen out of the stack. A sheet can still be pressed while it fades: the second press must not take the
 * screen below as well. Where there is none, the wallets come, or what `fallBack` names.
 */
export function closeScreen(
  {
    navigation,
    route,
  }: {
    navigation: Navigation & { getState(): NavigationState };
    route: { key: string };
  },
  fallBack?: ScreenName,
): void {
  const { key, routes } = navigation.getState();
  if (!routes.some((other) => other.key === route.key)) {
    return;
  }
  if (routes.length === 1) {
    if (fallBack) {
      replaceScreen(navigation, fallBack);
    } else {
      goToSmallHomeStackTab("ListWallets", navigation);
    }
  } else {
    navigation.dispatch({ ...StackActions.pop(), target: key });
  }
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

/** Puts a screen in the place of the current one, in either layout. */
export function replaceScreen<Name extends ScreenName>(
  navigation: Navigation,
  name: Name,
  params?: ScreenParams[Name],
): void {
  navigation.dispatch((state) => replaceLast(state, name, params));
}

export function replaceLast(state: NavigationState, name: string, params?: object): NavigationAction {
  const routes = [...state.routes.slice(0, -1), { name, params }];
  return CommonActions.reset({ ...state, routes } as NavigationState);
}

/** The way back of a wide page that a link may have opened alone: that page comes in its place. */
export function goBackOrTo<Name extends ScreenName>(
  name: Name,
  navigation: Navigation & { canGoBack(): boolean; goBack(): void },
  params?: ScreenParams[Name],
): void {
  if (navigation.canGoBack()) {
    navigation.goBack();
  } else {
    replaceScreen(navigation, name, params);
  }
}

/** The way back of a wide page: to the page before, else to the wallets. */
export function goBackOrHome(navigation: {
  canGoBack(): boolean;
  goBack(): void;
  navigate(name: "ListWallets"): void;
}): void {
  if (navigation.canGoBack()) {
    navigation.goBack();
  } else {
    navigation.navigate("ListWallets");
  }
}
