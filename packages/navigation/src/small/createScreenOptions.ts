/*
 * Turns one entry of the phone's routes into options for the stack. Titles are worked out for each
 * opened route, since their text may depend on its parameters.
 */
import type { StackNavigationOptions } from "@react-navigation/stack";
import type { TextTable } from "core";
import type { ViewStyle } from "react-native";
import { createNavigationBar } from "ui";
import { goToSmallHomeStackTab, writeRouteText } from "../helpers";
import type { PhoneHeader, PhoneRoute } from "./PhoneRoute";

/** How the phone's stack shows a screen. */
export function createScreenOptions(
  { isModal = false, isInstant, isPadded, title, header }: PhoneRoute,
  strings: TextTable,
  padding: ViewStyle,
) {
  // Later spreads win: a route that is both modal and instant gets "fade" first and then "none",
  // so it opens without animation.
  return ({ route: { params } }: { route: { params?: object } }): StackNavigationOptions => ({
    title: writeRouteText(title, strings, params),
    ...(isModal && { presentation: "transparentModal", animation: "fade" }),
    ...(isInstant && { animation: "none" }),
    ...(isPadded && { cardStyle: { flex: 1, ...padding } }),
    ...(header && {
      headerShown: true,
      header: createHeader(header, writeRouteText(header.title, strings, params)),
    }),
  });
}

/**
 * Keeps the header's untranslated title out of the configuration. An entry can replace
 * `onEmptyHistoryBack`, which precedes the spread, but not `screenTitle`, which follows it.
 */
function createHeader({ title: _, ...configuration }: PhoneHeader, screenTitle: string | undefined) {
  return createNavigationBar({
    withBackButton: true,
    // The only screen of a stack must have a way out, too.
    onEmptyHistoryBack: (navigation) => goToSmallHomeStackTab("ListWallets", navigation),
    ...configuration,
    screenTitle,
  });
}
