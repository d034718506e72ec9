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
import { IsCovered } from "../theme";
import { focusField } from "./focusField";
import { useObservableFlag } from "./useObservableFlag";

/** The keyboard would make the screen stutter while it slides in. */
const FOCUS_DELAY = 500;

/** Whether no other screen lies over this one. What belongs to no screen is always on top. */
export function useIsOnTop(): boolean {
  const navigation = useContext(NavigationContext);
  const watch = useCallback(
    (tell: () => void) =>
      batchDisposers(navigation?.addListener("focus", tell), navigation?.addListener("blur", tell)),
    [navigation],
  );
  return useSyncExternalStore(watch, () => navigation?.isFocused() ?? true);
}

/** Whether the user sees the screen: neither another one nor the sign-in covers it. */
export function useIsInView(): boolean {
  const isCovered = useContext(IsCovered);
  return useIsOnTop() && !isCovered;
}

/** Puts the caret into a field whenever the screen comes into view, and takes the keyboard away with the screen. */
export function useFocusInputOnNavigationFocus(inputRef: RefObject<{ focus(): void } | null>): void {
  const navigation = useNavigation();
  const isInView = useIsInView();
  useEffect(() => {
    if (isInView) {
      const timer = setTimeout(() => focusField(inputRef.current), FOCUS_DELAY);
      return () => clearTimeout(timer);
    }
  }, [isInView, inputRef]);
  useEffect(() => navigation.addListener("beforeRemove", () => Keyboard.dismiss()), [navigation]);
}

/** The getter is for observations, so that a screen can load when it comes into view. */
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

/** Whether the screen slides in or out. True from the start, so that heavy work waits for the first slide to end. */
export function useNavigationGetIsTransitioning(navigation: SlidingScreen): () => boolean {
  const isTransitioning = useObservableFlag(true);
  useLayoutEffect(() => {
    // A screen whose code was still loading comes after its slide, and hears of no end.
    const timer = setTimeout(() => isTransitioning.set(false), MAX_SLIDE_DURATION);
    return batchDisposers(
      () => clearTimeout(timer),
      navigation.addListener("transitionStart", () => isTransitioning.set(true)),
      navigation.addListener("transitionEnd", () => isTransitioning.set(false)),
    );
  }, [navigation, isTransitioning]);
  return isTransitioning.get;
}
