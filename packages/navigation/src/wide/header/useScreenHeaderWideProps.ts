import { type FocusedParams, RouteKind, type ScreenName } from "core";
import { type ScreenProps, useAppNavigation } from "../../appNavigation";

/** A popup that the header or the settings bar can open over a page. */
export type HeaderPopup =
  | typeof RouteKind.LIST_MENU_CATEGORIES_ROUTE
  | typeof RouteKind.PROMPT_THEME_ROUTE
  | typeof RouteKind.PROMPT_LANGUAGE_ROUTE
  | typeof RouteKind.LIST_NOTIFICATIONS_ROUTE;

export interface HeaderProps {
  /** The page below the header. */
  page: ScreenName;
  /** The open popup, if any. */
  focusedMenu?: RouteKind;
  /**
   * Shows the given popup instead of the current one. If the given popup is already open, closes it, or returns to the
   * menu if the popup is part of the menu. Without an argument, closes any open popup.
   */
  toggleMenu: (popup?: HeaderPopup) => void;
}

/**
 * Remembers the open popup in the page's parameters, so that it's still open when the user returns to the page or the
 * layout changes.
 */
export function useScreenHeaderWideProps({
  route,
  isSettings = false,
}: Pick<ScreenProps<ScreenName>, "route"> & { isSettings?: boolean }): HeaderProps {
  const appNavigation = useAppNavigation();
  const focusedMenu = (route.params as FocusedParams | undefined)?.focusedHeader?.kind;
  return {
    page: route.name,
    focusedMenu,
    toggleMenu(popup) {
      const kind = popup === focusedMenu ? getPopupAfterClosing(popup, isSettings) : popup;
      appNavigation.saveInRoute({ focusedHeader: kind && { kind } });
    },
  };
}

/**
 * Returns the popup to show when `toggleMenu` is called for one that is already open. The theme and language lists
 * return to the menu, except in the settings, which have no menu.
 */
function getPopupAfterClosing(popup: HeaderPopup | undefined, isSettings: boolean): HeaderPopup | undefined {
  const isChoice = popup === RouteKind.PROMPT_THEME_ROUTE || popup === RouteKind.PROMPT_LANGUAGE_ROUTE;
  return isChoice && !isSettings ? RouteKind.LIST_MENU_CATEGORIES_ROUTE : undefined;
}
