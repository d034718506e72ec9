import type { RefObject } from "react";
import { Keyboard, type View } from "react-native";
import { type InitialFocusRef, useFocusOnArrival } from "../../controls";
import { useCoverLayersBelow } from "./Layers";

function closeKeyboard(): undefined {
  Keyboard.dismiss();
}

/** Takes the keyboard away and leads the screen reader into the view. Gives the value of its `InitialFocusContext`. */
export function useModalFocus(_view: RefObject<View | null>, isShown: boolean): InitialFocusRef | undefined {
  useCoverLayersBelow(isShown, closeKeyboard);
  return useFocusOnArrival(isShown);
}
