import { useRoute } from "@react-navigation/native";

/** Links come from anyone: what they open must not act before the user does. */
export function useIsOpenedByLink(): boolean {
  return useRoute().path !== undefined;
}
