import { useNavigation } from "@react-navigation/native";
import { useRoot } from "core";
import { useAppNavigation } from "../../appNavigation";

/**
 * Returns a function that closes a screen on top of the profile. If a link has opened that screen directly on the
 * phone, the profile replaces it.
 */
export function useBackToProfile(): () => void {
  const { layoutHelperState } = useRoot();
  const navigation = useNavigation();
  const way = useAppNavigation();
  return () => (layoutHelperState.isLarge || navigation.canGoBack() ? way.back() : way.backTo("ShowProfile"));
}
