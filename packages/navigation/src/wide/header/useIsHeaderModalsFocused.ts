import { RouteKind } from "core";

/**
 * Returns which popup is open. `isMenuVisible` is also true for the theme and language lists, because the main header
 * shows these lists in its menu.
 */
export function useIsHeaderModalsFocused(kind: RouteKind | undefined) {
  const isThemeModalFocused = kind === RouteKind.PROMPT_THEME_ROUTE;
  const isLanguageModalFocused = kind === RouteKind.PROMPT_LANGUAGE_ROUTE;
  return {
    isThemeModalFocused,
    isLanguageModalFocused,
    isMenuVisible:
      isThemeModalFocused || isLanguageModalFocused || kind === RouteKind.LIST_MENU_CATEGORIES_ROUTE,
    areNotificationsVisible: kind === RouteKind.LIST_NOTIFICATIONS_ROUTE,
  };
}
