import { NavigationContext, useNavigation } from "@react-navigation/native";
import { batchDisposers } from "common";
import {
  type RefObject,
  useCallback,
  useContext,
  useEffect,
  useLayoutEffect,
  useSyncExternalStore,
} from "react";
import { Keyboard } from "react-native";
import { IsCoveredContext } from "../theme";
import { focusField, isAnyFieldFocused } from "./focusField";
import { useObservableFlag } from "./useObservableFlag";

/** In milliseconds. Opening the keyboard earlier would make the screen stutter while it slides in. */
const FOCUS_DELAY = 500;

/** Whether no other screen covers this one. Views that don't belong to a screen are always on top. */
export function useIsTopScreen(): boolean {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) =>
      batchDisposers(navigation?.addListener("focus", onChange), navigation?.addListener("blur", onChange)),
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

/** Whether the user can see the screen, because neither another screen nor the sign-in covers it. */
export function useIsScreenVisible(): boolean {
  const isCovered = useContext(IsCoveredContext);
  return useIsTopScreen() && !isCovered;
}

/**
 * Focuses a field soon after its screen has become visible, unless the user has already chosen another field. Closes the
 * keyboard when the screen is removed.
 */
export function useFocusInputOnNavigationFocus(inputRef: RefObject<{ focus(): void } | null>): void {
  const navigation = useNavigation();
  const isInView = useIsScreenVisible();
  useEffect(() => {
    if (isInView) {
      const timer = setTimeout(() => {
        if (!isAnyFieldFocused()) {
          focusField(inputRef.current);
        }
      }, FOCUS_DELAY);
      return () => clearTimeout(timer);
    }
  }, [isInView, inputRef]);
  useEffect(() => navigation.addListener("beforeRemove", () => Keyboard.dismiss()), [navigation]);
}

/**
 * Returns a function that reports whether the screen is focused. Observers re-run when this changes, for example to
 * load data when the screen becomes visible.
 */
export function useNavigationGetIsFocused(): () => boolean {
  const navigation = useNavigation();
  const isFocused = useObservableFlag(navigation.isFocused());
  useLayoutEffect(() => {
    isFocused.set(navigation.isFocused());
    return batchDisposers(
      navigation.addListener("focus", () => isFocused.set(true)),
      navigation.addListener("blur", () => isFocused.set(false)),
    );
  }, [navigation, isFocused]);
  return isFocused.get;
}

interface SlidingScreen {
  addListener(event: "transitionStart" | "transitionEnd", listener: () => void): () => void;
}

const MAX_SLIDE_DURATION = 600;

/**
 * Returns a function that reports whether the screen is sliding in or out. Observers re-run when this changes. At
 * first, the function returns true, so that heavy work waits until the screen has slid in.
 */
export function useNavigationGetIsTransitioning(navigation: SlidingScreen): () => boolean {
  const isTransitioning = useObservableFlag(true);
  useLayoutEffect(() => {
    // Don't rely on "transitionEnd" alone. A screen whose code takes a while to load is mounted after it has slid in,
    // and never receives this event.
    const timer = setTimeout(() => isTransitioning.set(false), MAX_SLIDE_DURATION);
    return batchDisposers(
      () => clearTimeout(timer),
      navigation.addListener("transitionStart", () => isTransitioning.set(true)),
      navigation.addListener("transitionEnd", () => isTransitioning.set(false)),
    );
  }, [navigation, isTransitioning]);
  return isTransitioning.get;
}
