import { type FocusedParams, RouteKind, type ScreenName } from "core";
import { type ScreenProps, useAppNavigation } from "../../appNavigation";

/** What opens from the header over a page. */
export type HeaderPopup =
  | typeof RouteKind.LIST_MENU_CATEGORIES_ROUTE
  | typeof RouteKind.PROMPT_THEME_ROUTE
  | typeof RouteKind.PROMPT_LANGUAGE_ROUTE
  | typeof RouteKind.LIST_NOTIFICATIONS_ROUTE;

export interface HeaderProps {
  /** The page below the header. */
  page: ScreenName;
  /** The popup that is open. */
  focusedMenu?: RouteKind;
  /** Opens that popup in place of any other, or closes it. Without one it closes whatever is open. */
  toggleMenu: (popup?: HeaderPopup) => void;
}

/**
 * Which popup is open stands in the parameters of the page: it stays with the page when the user moves on or the layout
 * changes.
 */
export function useScreenHeaderWideProps({
  route,
  isSettings = false,
}: Pick<ScreenProps<ScreenName>, "route"> & { isSettings?: boolean }): HeaderProps {
  const way = useAppNavigation();
  const focusedMenu = (route.params as FocusedParams | undefined)?.focusedHeader?.kind;
  return {
    page: route.name,
    focusedMenu,
    toggleMenu(popup) {
      const kind = popup === focusedMenu ? getPopupBehind(popup, isSettings) : popup;
      way.keep({ focusedHeader: kind && { kind } });
    },
  };
}

/** The choices of theme and language open from the menu, which the settings don't have. */
function getPopupBehind(popup: HeaderPopup | undefined, isSettings: boolean): HeaderPopup | undefined {
  const isChoice = popup === RouteKind.PROMPT_THEME_ROUTE || popup === RouteKind.PROMPT_LANGUAGE_ROUTE;
  return isChoice && !isSettings ? RouteKind.LIST_MENU_CATEGORIES_ROUTE : undefined;
}
