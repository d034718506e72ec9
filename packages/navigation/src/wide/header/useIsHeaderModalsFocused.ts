import { RouteKind } from "core";

/** Returns which popup is open. In the main header, the theme and language lists are part of the menu. */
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
