/*
 * Combines the slider with a footer that the caller supplies, and owns the handles of the footer's
 * two sheets. The footer gets functions to open and close them, so it needn't know about snap
 * points: index 0 opens a sheet and -1 closes it.
 */
import { type ComponentType, useRef } from "react";
import { type BottomSheetHandle, CenteredCardLayout } from "ui";
import type { OAuthVariant } from "../ProviderSignIn";
import type { AuthScreenFooterProps } from "./AuthScreenFooter";
import { WelcomeSlider } from "./WelcomeSlider";

interface Props
  extends Pick<
    AuthScreenFooterProps,
    | "nextEnvironmentButtonShown"
    | "onNextEnvironmentPress"
    | "onLogInPress"
    | "onMdLoginPress"
    | "onMdCreateWalletPress"
  > {
  appVersion: string;
  AuthScreenFooter: ComponentType<AuthScreenFooterProps>;
  onSignUpPress: (variant: OAuthVariant) => void;
}

export function AuthScreen({ appVersion, AuthScreenFooter, onSignUpPress, ...others }: Props) {
  const logInRef = useRef<BottomSheetHandle>(null);
  const signUpRef = useRef<BottomSheetHandle>(null);
  // Closes both sheets, whichever is open. A handle is null while its sheet isn't rendered, and
  // the call is then skipped.
  const closeSheets = () => {
    logInRef.current?.snapToIndex(-1);
    signUpRef.current?.snapToIndex(-1);
  };
  return (
    <CenteredCardLayout appVersion={appVersion} hideBackButton>
      <WelcomeSlider />
      <AuthScreenFooter
        {...others}
        logInRef={logInRef}
        signUpRef={signUpRef}
        openLogInVariant={() => logInRef.current?.snapToIndex(0)}
        openSignUpVariant={() => signUpRef.current?.snapToIndex(0)}
        onSignUpPress={(variant) => {
          // Only sign-up closes the sheets after a choice; onLogInPress reaches the footer
          // unchanged.
          onSignUpPress(variant);
          closeSheets();
        }}
        onCloseBottomSheet={closeSheets}
      />
    </CenteredCardLayout>
  );
}
