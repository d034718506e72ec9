/*
 * Puts the provider buttons into a centred column that is at most 375 wide, and passes the chosen
 * provider to the caller.
 */
import { variance } from "common/views";
import type { ComponentProps } from "react";
import { View } from "react-native";
import { AuthKind, ProviderButtons } from "./ProviderButtons";

/** The providers on a page of their own. */
export function MdAuthButton({
  authKind,
  onPress,
}: Pick<ComponentProps<typeof ProviderButtons>, "authKind" | "onPress">) {
  // The prefix keeps the two kinds apart in tests: Google gets "login-google-btn" for Login and
  // "signin-google-btn" for SignIn.
  return (
    <Column>
      <ProviderButtons
        authKind={authKind}
        testIDPrefix={authKind === AuthKind.Login ? "login" : "signin"}
        onPress={onPress}
      />
    </Column>
  );
}

const Column = variance(View)(() => ({
  root: { gap: 10, alignSelf: "center", width: "100%", maxWidth: 375 },
}));
