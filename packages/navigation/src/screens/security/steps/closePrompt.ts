import type { ScreenName } from "core";
import { closeScreen, type PhoneScreenProps, replaceScreen } from "../../../helpers";

const HOME = "ListSecuritySettings";

/** A prompt that a link opened on the phone has nothing below it: the security settings take its place. */
export function closePrompt(screen: Pick<PhoneScreenProps<ScreenName>, "navigation" | "route">): void {
  const { routes, routeNames } = screen.navigation.getState();
  if (routes.length === 1 && routeNames.includes(HOME)) {
    replaceScreen(screen.navigation, HOME);
  } else {
    closeScreen(screen);
  }
}
