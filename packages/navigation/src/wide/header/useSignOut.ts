import type { NavigationProp, ParamListBase } from "@react-navigation/native";
import { useRoot } from "core";

/** Signs out and leaves the next user the first page, without a way back. If nobody was signed out, the page stays. */
export function useSignOut(
  navigation: Pick<NavigationProp<ParamListBase>, "reset">,
): (reason: string) => Promise<void> {
  const { authHelper } = useRoot();
  return async (reason) => {
    const { success } = await authHelper.signOut({ reason });
    if (success) {
      navigation.reset({ index: 0, routes: [] });
    }
  };
}
