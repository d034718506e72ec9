import { CommonActions, type NavigationState } from "@react-navigation/native";
import { useCallback } from "react";

interface Navigation {
  dispatch(createAction: (state: NavigationState) => CommonActions.Action): void;
}

/** Returns a function that opens a screen on top of the stack and removes older entries of the same screen. */
export function useNavigatePurgingDuplicates(
  navigation: Navigation,
): (name: string, params?: object) => void {
  return useCallback(
    (name, params) =>
      navigation.dispatch((state) => {
        const others = state.routes.filter((route) => route.name !== name);
        return CommonActions.reset({
          ...state,
          index: others.length,
          routes: [...others, { name, params }],
        });
      }),
    [navigation],
  );
}
