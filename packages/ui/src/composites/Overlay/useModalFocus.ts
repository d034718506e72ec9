import { type RefObject, useEffect } from "react";
import { Keyboard, type View } from "react-native";
import { type Landing, useFocusOnArrival } from "../../controls";

/** Takes the keyboard away and leads the screen reader into the view. Gives the value of its `LandingContext`. */
export function useModalFocus(_view: RefObject<View | null>, isShown: boolean): Landing | undefined {
  useEffect(() => {
    if (isShown) {
      Keyboard.dismiss();
    }
  }, [isShown]);
  return useFocusOnArrival(isShown);
}
