import { CommonActions, useNavigation } from "@react-navigation/native";
import type { ScreenName } from "core";
import { useCanOpen } from "./useCanOpen";

/** Gives what opens a screen, or nothing where the screen doesn't exist: buttons without an action don't show. */
export function useOpen(): (name: ScreenName) => (() => void) | undefined {
  const navigation = useNavigation();
  const canOpen = useCanOpen();
  return (name) => (canOpen(name) ? () => navigation.dispatch(CommonActions.navigate(name)) : undefined);
}
