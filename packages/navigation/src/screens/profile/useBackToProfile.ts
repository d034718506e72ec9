import { useNavigation } from "@react-navigation/native";
import { useRoot } from "core";
import { useAppNavigation } from "../../appNavigation";

/**
 * Returns a function that closes a screen on top of the profile. On the phone, a link can open such a screen with
 * nothing below it. The function then replaces the screen with the profile.
 */
export function useBackToProfile(): () => void {
  const { layoutHelperState } = useRoot();
  const navigation = useNavigation();
  const appNavigation = useAppNavigation();
  return () =>
    layoutHelperState.isLarge || navigation.canGoBack()
      ? appNavigation.back()
      : appNavigation.backTo("ShowProfile");
}
