import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useAppNavigation } from "./useAppNavigation";
import { useBeforePageChange } from "./useSaveDraft";

/**
 * For a step whose route holds a secret: the way back is open to anybody, so it is over once another screen has covered
 * it. In a turned window it goes on.
 */
export function useCloseWhenCovered(): void {
  const way = useAppNavigation();
  const navigation = useNavigation();
  useEffect(() => navigation.addListener("blur", way.end), [navigation, way]);
  useBeforePageChange(way.end);
}
