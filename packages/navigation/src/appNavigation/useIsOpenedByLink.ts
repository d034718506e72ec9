import { useRoute } from "@react-navigation/native";
import { createContext, useContext } from "react";

/**
 * Overrides `useIsOpenedByLink` for a card, because the answer can differ between the card and its screen. For example,
 * a link may have opened the screen, but the user has opened the card's current step themselves.
 */
export const IsOpenedByLinkContext = createContext<boolean | undefined>(undefined);

/**
 * Whether a link has opened this screen. Anyone can send links, so the screen must then wait for the user before it
 * requests a code or asks for a fingerprint.
 */
export function useIsOpenedByLink(): boolean {
  const isScreenOpened = useRoute().path !== undefined;
  return useContext(IsOpenedByLinkContext) ?? isScreenOpened;
}
