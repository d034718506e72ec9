import type { ScreenName } from "core";
import { replaceScreen } from "../../helpers";

/** The way back of a wide page that a link may have opened alone. */
export function goBackOrTo(
  name: ScreenName,
  navigation: Parameters<typeof replaceScreen>[0] & { canGoBack(): boolean; goBack(): void },
): void {
  if (navigation.canGoBack()) {
    navigation.goBack();
  } else {
    replaceScreen(navigation, name);
  }
}
