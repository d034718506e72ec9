import {
  createContext,
  type RefCallback,
  type RefObject,
  useCallback,
  useContext,
  useEffect,
  useRef,
} from "react";
import type { Text, View } from "react-native";
import { focusForScreenReader } from "./focusForScreenReader";

/** The view where a screen reader starts. */
export type InitialFocusRef = RefObject<View | Text | null>;

/** The view where screen readers start in a screen, a dialog or a step of a card. */
export const InitialFocusContext = createContext<InitialFocusRef | undefined>(undefined);

/** In milliseconds. By then, a field with `autoFocus` has received the focus. */
const DELAY = 100;

/**
 * Makes screen readers start at the view that gets the returned `ref`. If several views of a screen use this hook,
 * screen readers start at the first one.
 */
export function useInitialFocus(): RefCallback<View | Text> {
  const initialFocus = useContext(InitialFocusContext);
  return useCallback(
    (view) => {
      if (initialFocus && !initialFocus.current) {
        initialFocus.current = view;
        return () => {
          initialFocus.current = null;
        };
      }
    },
    [initialFocus],
  );
}

/**
 * Moves the screen reader to its starting point whenever `isShown` becomes true, for example because a screen has
 * opened. Returns the value for the `InitialFocusContext`.
 */
export function useFocusOnArrival(isShown: boolean): InitialFocusRef {
  const initialFocus = useRef<View | Text>(null);
  useEffect(() => {
    if (isShown) {
      const timer = setTimeout(
        () => initialFocus.current && void focusForScreenReader(initialFocus.current),
        DELAY,
      );
      return () => clearTimeout(timer);
    }
  }, [isShown]);
  return initialFocus;
}
