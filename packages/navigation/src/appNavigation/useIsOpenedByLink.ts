import { useRoute } from "@react-navigation/native";
import { createContext, useContext } from "react";

/**
 * Overrides `useIsOpenedByLink` for a part of a screen. The user may have opened that part themselves on a screen that
 * a link has opened, or the other way round.
 */
export const IsOpenedByLinkContext = createContext<boolean | undefined>(undefined);

/**
 * Whether a link has opened this screen. Anyone can send links, so such a screen must not do anything until the user
 * acts.
 */
export function useIsOpenedByLink(): boolean {
  const isScreenOpened = useRoute().path !== undefined;
  return useContext(IsOpenedByLinkContext) ?? isScreenOpened;
}
