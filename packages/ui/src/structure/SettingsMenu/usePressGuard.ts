import { NavigationContext } from "@react-navigation/native";
import { throttleLeading } from "common";
import { useCallback, useContext, useEffect, useRef } from "react";

type Action = () => void;

const PAUSE = 1200;

/** Runs the first press on any entry of a menu and drops those that come while its screen opens. */
export function usePressGuard(): (action: Action) => void {
  const guard = useRef(createGuard());
  const navigation = useContext(NavigationContext);
  // Who is back from that screen already means the next press.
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
