import type { NavigationProp } from "@react-navigation/native";

/** The props of the welcome screen, and of the pages that it opens in wide windows. */
export interface WelcomeNavigationProps {
  navigation: Pick<
    NavigationProp<{ Welcome: undefined; MdLogin: undefined; CreateWallet: undefined }>,
    "navigate"
  >;
}
