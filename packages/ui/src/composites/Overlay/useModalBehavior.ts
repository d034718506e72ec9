import type { RefObject } from "react";
import type { View } from "react-native";
import type { InitialFocusRef } from "../../controls";
import { useBackPress } from "./useBackPress";
import { useModalFocus } from "./useModalFocus";

/**
 * While `isShown` is true, the back button calls `onBackPress`, and screen readers and a browser's Tab key stay inside
 * the view.
 */
export function useModalBehavior(
  view: RefObject<View | null>,
  isShown: boolean,
  onBackPress: () => void,
): InitialFocusRef | undefined {
  useBackPress(isShown, onBackPress);
  return useModalFocus(view, isShown);
}
