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

/** Where a screen reader begins. */
export type InitialFocusRef = RefObject<View | Text | null>;

/** Surrounds what comes as a whole: a screen, a dialog, a card. */
export const InitialFocusContext = createContext<InitialFocusRef | undefined>(undefined);

/** Milliseconds. By then a field that takes the focus from the start has it. */
const DELAY = 100;

/** For the `ref` of what a screen reader is to begin with. The first one counts. */
export function useInitialFocus(): RefCallback<View | Text> {
  const landing = useContext(InitialFocusContext);
  return useCallback(
    (view) => {
      if (landing && !landing.current) {
        landing.current = view;
        return () => {
          landing.current = null;
        };
      }
    },
    [landing],
  );
}

/** Leads screen readers there whenever the surroundings come into reach. */
export function useFocusOnArrival(isInReach: boolean): InitialFocusRef {
  const landing = useRef<View | Text>(null);
  useEffect(() => {
    if (isInReach) {
      const timer = setTimeout(() => landing.current && void focusForScreenReader(landing.current), DELAY);
      return () => clearTimeout(timer);
    }
  }, [isInReach]);
  return landing;
}
