import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";

/** Goes on by itself once that is due. Under a screen that the user has opened since it waits until he is back. */
export function useAutomaticStep(isDue: boolean, goOn: () => void): void {
  const latest = useRef(goOn);
  latest.current = goOn;
  const isNow = useIsFocused() && isDue;
  useEffect(() => {
    if (isNow) {
      latest.current();
    }
  }, [isNow]);
}
