import {
  CommonActions,
  type NavigationAction,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  useNavigation,
  useRoute,
} from "@react-navigation/native";
import type { ScreenName } from "core";
import { useEffect, useMemo, useRef } from "react";
import { type CurrentStep, useCurrentStep } from "./StepCard";

/** Where the user is, as far as the ways from there need it. */
export interface CurrentScreen {
  readonly route: { readonly name: string; readonly params?: object };
  /** The card around the view, if there is one. */
  readonly shown?: CurrentStep;
  /** Leads nowhere once the user has left: answers may come late, and a screen that closes can still be pressed. */
  dispatch(action: NavigationAction | ((state: NavigationState) => NavigationAction)): void;
  canGoBack(): boolean;
  /**
   * To the screen before. A sheet slides a while before it closes, and answers come late: from under a screen that has
   * opened meanwhile this one is taken out.
   */
  goBack(): void;
  /** Whether the navigators around the view know that screen. */
  isInReach(name: ScreenName): boolean;
  setParams(params: object): void;
}

/** The same object as long as the view is there. */
export function useCurrentScreen(): CurrentScreen {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const place = { route: useRoute(), shown: useCurrentStep() };
  const latest = useRef(place);
  latest.current = place;
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useMemo<CurrentScreen>(
    () => ({
      get route() {
        return latest.current.route;
      },
      get shown() {
        return latest.current.shown;
      },
      dispatch(action) {
        if (isMounted.current && navigation.isFocused()) {
          navigation.dispatch(action);
        }
      },
      canGoBack: navigation.canGoBack,
      goBack() {
        if (!isMounted.current) {
          return;
        }
        const state = navigation.getState();
        const others = state.routes.filter(({ key }) => key !== latest.current.route.key);
        if (navigation.isFocused()) {
          navigation.goBack();
        } else if (state.type === "stack" && others.length < state.routes.length) {
          navigation.dispatch(CommonActions.reset({ ...state, index: others.length - 1, routes: others }));
        }
      },
      isInReach: (name) => isInReach(navigation, name),
      setParams: navigation.setParams,
    }),
    [navigation],
  );
}

function isInReach(navigation: NavigationProp<ParamListBase>, name: ScreenName): boolean {
  let navigator: NavigationProp<ParamListBase> | undefined = navigation;
  while (navigator && !navigator.getState().routeNames.includes(name)) {
    navigator = navigator.getParent();
  }
  return navigator !== undefined;
}
