/** The way back of a page that a link may have opened alone. */
export function goBackOrToReceive(navigation: {
  canGoBack(): boolean;
  goBack(): void;
  navigate(name: "PromptCryptoToReceive"): void;
}): void {
  if (navigation.canGoBack()) {
    navigation.goBack();
  } else {
    navigation.navigate("PromptCryptoToReceive");
  }
}
