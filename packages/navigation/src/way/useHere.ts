import {
  type NavigationAction,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  useNavigation,
  useRoute,
} from "@react-navigation/native";
import type { ScreenName } from "core";
import { useEffect, useMemo, useRef } from "react";

/** Where the user is, as the ways from there need it. */
export interface Here {
  readonly route: { readonly name: string; readonly params?: object };
  /** Leads nowhere once the user has left: answers may come late, and a screen that closes can still be pressed. */
  dispatch(action: NavigationAction | ((state: NavigationState) => NavigationAction)): void;
  canGoBack(): boolean;
  /** Whether the navigators around the screen know the other one. */
  isInReach(name: ScreenName): boolean;
  setParams(params: object): void;
}

export function useHere(): Here {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const route = useRoute();
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useMemo(
    () => ({
      route,
      dispatch(action) {
        if (isMounted.current && navigation.isFocused()) {
          navigation.dispatch(action);
        }
      },
      canGoBack: navigation.canGoBack,
      isInReach: (name) => isInReach(navigation, name),
      setParams: navigation.setParams,
    }),
    [navigation, route],
  );
}

export function isInReach(navigation: NavigationProp<ParamListBase>, name: ScreenName): boolean {
  let navigator: NavigationProp<ParamListBase> | undefined = navigation;
  while (navigator && !navigator.getState().routeNames.includes(name)) {
    navigator = navigator.getParent();
  }
  return navigator !== undefined;
}
