import { NavigationContext } from "@react-navigation/native";
import { throttleLeading } from "common";
import { useCallback, useContext, useEffect, useRef } from "react";

type Action = () => void;

const PAUSE = 1200;

/** Runs the action of the first entry that the user presses, and ignores further presses while its screen opens. */
export function usePressGuard(): (action: Action) => void {
  const guard = useRef(createGuard());
  const navigation = useContext(NavigationContext);
  // Once the user has returned from that screen, the next press is intended.
  useEffect(
    () =>
      navigation?.addListener("focus", () => {
        guard.current = createGuard();
      }),
    [navigation],
  );
  return useCallback((action) => guard.current(action), []);
}

function createGuard(): (action: Action) => void {
  return throttleLeading((action: Action) => action(), PAUSE);
}
