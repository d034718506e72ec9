import type { NavigationProp } from "@react-navigation/native";

/** What the sign-in stack gives the screens between which a new user can move. */
export interface WelcomeGroupProps {
  navigation: Pick<
    NavigationProp<{ Welcome: undefined; MdLogin: undefined; CreateWallet: undefined }>,
    "navigate"
  >;
}
