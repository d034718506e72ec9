import { NavigationContext } from "@react-navigation/native";
import { throttleLeading } from "common";
import { useCallback, useContext, useEffect, useRef } from "react";

type Action = () => void;

const PAUSE = 1200;

/**
 * Returns a function that runs the action of a menu entry. After a press, it ignores further presses while the entry's
 * screen is opening.
 */
export function useRepeatedPressGuard(): (action: Action) => void {
  const guard = useRef(createGuard());
  const navigation = useContext(NavigationContext);
  // Accept presses again as soon as the user has returned to the menu.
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
