import { useNavigation } from "@react-navigation/native";
import { useRoot } from "core";
import { useAppNavigation } from "../../appNavigation";

/** Closes what lies over the profile. On the phone a link may have opened it alone: the profile comes in its place. */
export function useBackToProfile(): () => void {
  const { layoutHelperState } = useRoot();
  const navigation = useNavigation();
  const way = useAppNavigation();
  return () => (layoutHelperState.isLarge || navigation.canGoBack() ? way.back() : way.backTo("ShowProfile"));
}
