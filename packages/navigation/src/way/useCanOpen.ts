import { type NavigationProp, type ParamListBase, useNavigation } from "@react-navigation/native";
import type { ScreenName } from "core";
import { useCallback } from "react";
import { isInReach } from "./useHere";

/**
 * Tells whether a screen exists, so that nothing on show leads nowhere. The navigators around the view know; the
 * table of routes does not have to be imported.
 */
export function useCanOpen(): (name: ScreenName) => boolean {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return useCallback((name) => isInReach(navigation, name), [navigation]);
}
