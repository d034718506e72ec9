import type { RefObject } from "react";
import { Keyboard, type View } from "react-native";
import { type InitialFocusRef, useFocusOnArrival } from "../../controls";
import { useCoverLowerLayers } from "./Layers";

function closeKeyboard(): undefined {
  Keyboard.dismiss();
}

/**
 * Closes the keyboard and moves the screen reader to the view. Returns the value for the view's `InitialFocusContext`.
 */
export function useModalFocus(_view: RefObject<View | null>, isShown: boolean): InitialFocusRef | undefined {
  useCoverLowerLayers(isShown, closeKeyboard);
  return useFocusOnArrival(isShown);
}
