import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useAppNavigation } from "./useAppNavigation";
import { useBeforePageChange } from "./useSaveDraft";

/**
 * Closes a step as soon as another screen covers it. Use this if the route contains a secret, because anyone could
 * return to the step with the back button. The step stays open if only the layout changes.
 */
export function useCloseWhenCovered(): void {
  const appNavigation = useAppNavigation();
  const navigation = useNavigation();
  useEffect(() => navigation.addListener("blur", appNavigation.closeStep), [navigation, appNavigation]);
  useBeforePageChange(appNavigation.closeStep);
}
