import { type RefObject, useEffect } from "react";
import { Keyboard, type View } from "react-native";
import { type InitialFocusRef, useFocusOnArrival } from "../../controls";

/** Takes the keyboard away and leads the screen reader into the view. Gives the value of its `InitialFocusContext`. */
export function useModalFocus(_view: RefObject<View | null>, isShown: boolean): InitialFocusRef | undefined {
  useEffect(() => {
    if (isShown) {
      Keyboard.dismiss();
    }
  }, [isShown]);
  return useFocusOnArrival(isShown);
}
