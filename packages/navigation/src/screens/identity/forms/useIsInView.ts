import { useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";

/** Tells whether the user is still at a step, which may wait for an answer. Who has gone on must not be led elsewhere. */
export function useIsInView(): () => boolean {
  const navigation = useNavigation();
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return useCallback(() => isShown.current && navigation.isFocused(), [navigation]);
}
