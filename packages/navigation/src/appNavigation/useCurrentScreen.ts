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

/** The screen that a component belongs to, with everything that `useAppNavigation` needs to navigate from there. */
export interface CurrentScreen {
  readonly route: { readonly name: string; readonly params?: object };
  /** The step that the card around the component shows, if the component is in a card. */
  readonly shown?: CurrentStep;
  /**
   * Navigates, unless the user has already left the screen. Otherwise, the app could still navigate after a late answer
   * from the server, or after a press on a button of a closing screen.
   */
  dispatch(action: NavigationAction | ((state: NavigationState) => NavigationAction)): void;
  canGoBack(): boolean;
  /**
   * Returns to the previous screen. If another screen has opened on top of this screen in the meantime, only this
   * screen is removed from the stack. That can happen because sheets slide out before they close, and because the
   * server may answer late.
   */
  goBack(): void;
  /** Whether one of the navigators around the component has a screen with this name. */
  isInReach(name: ScreenName): boolean;
  setParams(params: object): void;
}

/**
 * Returns the screen that the component belongs to. The returned object stays the same until the component is
 * unmounted.
 */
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
