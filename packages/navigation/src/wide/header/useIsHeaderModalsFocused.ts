import { RouteKind } from "core";

/** What the open popup shows. The choices of theme and language belong to the menu. */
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
