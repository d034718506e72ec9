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
  /** The current step of the card that contains the component. `undefined` if the component isn't in a card. */
  readonly shown?: CurrentStep;
  /**
   * Navigates, but only if the user is still on this screen. Without this check, a late answer from the server, or a
   * press on a button of a closing screen, could take the user away from the next screen.
   */
  dispatch(action: NavigationAction | ((state: NavigationState) => NavigationAction)): void;
  canGoBack(): boolean;
  /**
   * Closes this screen and returns to the previous one. If another screen has opened on top in the meantime, for
   * example while a sheet was sliding out or the server was answering, that screen stays open.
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
