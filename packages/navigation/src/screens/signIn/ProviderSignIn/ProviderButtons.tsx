/*
 * Turns the list of providers into buttons and reports which one was pressed; it starts no sign-in
 * itself. The kind of sign-in changes only the titles.
 */
import { type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { SimpleButton } from "ui";
import { AppleIcon, GoogleIcon } from "ui/images";
import { OAuthVariant } from "./OAuthVariant";

/** Whether the user opens their wallet (`Login`) or creates a new one (`SignIn`). */
export enum AuthKind {
  /**
   * Login has the value 0 and is therefore falsy, so compare kinds with === instead of testing for
   * truth.
   */
  Login,
  SignIn,
}

/**
 * The order here is the order on the screen. A new provider must be added by hand, whereas TITLES
 * fails to compile without it.
 */
const PROVIDERS = [
  { variant: OAuthVariant.Google, Icon: GoogleIcon },
  { variant: OAuthVariant.Apple, Icon: AppleIcon },
];

const TITLES: Record<AuthKind, Record<OAuthVariant, TextKey>> = {
  [AuthKind.Login]: {
    [OAuthVariant.Google]: "welcomeScreen.logInVia.google",
    [OAuthVariant.Apple]: "welcomeScreen.logInVia.apple",
  },
  [AuthKind.SignIn]: {
    [OAuthVariant.Google]: "welcomeScreen.signInVia.google",
    [OAuthVariant.Apple]: "welcomeScreen.signInVia.apple",
  },
};

interface Props {
  authKind: AuthKind;
  /** With "login", the test ids look like "login-google-btn". */
  testIDPrefix?: string;
  onPress: (variant: OAuthVariant) => void;
}

/** Renders a button for each provider. */
export const ProviderButtons = observer(function ProviderButtons({ authKind, testIDPrefix, onPress }: Props) {
  const strings = useStrings();
  // Without a prefix, the test id stays undefined. With "signin", Apple gets "signin-apple-btn".
  return PROVIDERS.map(({ variant, Icon }) => (
    <SimpleButton
      key={variant}
      title={strings[TITLES[authKind][variant]]}
      Icon={Icon}
      testID={testIDPrefix && `${testIDPrefix}-${variant.toLowerCase()}-btn`}
      onPress={() => onPress(variant)}
    />
  ));
});
