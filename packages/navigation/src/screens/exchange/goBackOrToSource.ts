import { replaceScreen, type WidePageProps } from "../../helpers";

/** The way back of a wide page that a link may have opened alone. */
export function goBackOrToSource(
  navigation: WidePageProps<"PromptConfirmationForExchange" | "PromptOtpToExchange">["navigation"],
): void {
  if (navigation.canGoBack()) {
    navigation.goBack();
  } else {
    replaceScreen(navigation, "PromptSourceCryptoToExchange");
  }
}
