/*
 * Turns one entry of the phone's route table into the options that the stack navigator reads. The
 * outer call binds the route, texts and padding; the returned function adds the navigator's
 * `route`, whose params can shape the titles. A bar is built just for entries with a `header`, and
 * an empty object counts as one.
 */
import type { StackNavigationOptions } from "@react-navigation/stack";
import type { TextTable } from "core";
import type { ViewStyle } from "react-native";
import { createNavigationBar } from "ui";
import { formatScreenTitle, goToDefaultPreviousScreen, HeaderWithInitialFocus } from "../appNavigation";
import type { PhoneHeader, PhoneRoute } from "./PhoneRoute";

/** Returns a function that creates the stack navigator's options for a screen. */
export function createScreenOptions(
  { isModal = false, isInstant, isPadded, title, header }: PhoneRoute,
  strings: TextTable,
  padding: ViewStyle,
) {
  // Later spreads win: `PromptTutorialStart` is both modal and instant, so "none" replaces "fade".
  return ({ route }: { route: { name: string; params?: object } }): StackNavigationOptions => ({
    title: formatScreenTitle(title, strings, route.params),
    ...(isModal && { presentation: "transparentModal", animation: "fade" }),
    ...(isInstant && { animation: "none" }),
    ...(isPadded && { cardStyle: { flex: 1, ...padding } }),
    ...(header && {
      headerShown: true,
      header: createHeader(route, header, formatScreenTitle(header.title, strings, route.params)),
    }),
  });
}

function createHeader(
  route: { name: string; params?: object },
  { title: _, getTitle, ...configuration }: PhoneHeader,
  screenTitle: string | undefined,
) {
  // `configuration` follows the defaults, so a route's `withBackButton: false` replaces `true`. If
  // `getTitle` returns null or undefined, `screenTitle` is used.
  const renderBar = createNavigationBar({
    withBackButton: true,
    // The back button also has to work if this is the only screen in the stack.
    onEmptyHistoryBack: (navigation) => goToDefaultPreviousScreen(navigation, route),
    ...configuration,
    screenTitle: getTitle ? (root) => getTitle(root, route.params as never) ?? screenTitle : screenTitle,
  });
  return (props: Parameters<typeof renderBar>[0]) => (
    <HeaderWithInitialFocus>{renderBar(props)}</HeaderWithInitialFocus>
  );
}
