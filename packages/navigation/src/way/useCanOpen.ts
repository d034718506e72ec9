import { type NavigationProp, type ParamListBase, useNavigation } from "@react-navigation/native";
import type { ScreenName } from "core";
import { useCallback } from "react";

/**
 * Tells whether a screen exists, so that nothing on show leads nowhere. The navigators around the view know; the
 * table of routes does not have to be imported.
 */
export function useCanOpen(): (name: ScreenName) => boolean {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return useCallback(
    (name) => {
      let navigator: NavigationProp<ParamListBase> | undefined = navigation;
      while (navigator && !navigator.getState().routeNames.includes(name)) {
        navigator = navigator.getParent();
      }
      return navigator !== undefined;
    },
    [navigation],
  );
}
