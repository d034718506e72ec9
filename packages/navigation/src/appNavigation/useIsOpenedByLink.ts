import { useRoute } from "@react-navigation/native";
import { createContext, useContext } from "react";

/** For a part of a screen that the user reaches by himself, whatever opened the screen, or the other way round. */
export const OpenedByLink = createContext<boolean | undefined>(undefined);

/** Links come from anyone: what they open must not act before the user does. */
export function useIsOpenedByLink(): boolean {
  const isScreenOpened = useRoute().path !== undefined;
  return useContext(OpenedByLink) ?? isScreenOpened;
}
