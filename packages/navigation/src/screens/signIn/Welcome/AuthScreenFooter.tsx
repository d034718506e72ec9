/*
 * Renders the log-in and create-wallet buttons and, in narrow windows, the two sheets that they
 * open. The window width decides what a press does: it calls either a handler for a separate page
 * or one that opens a sheet. The footer keeps no record of which sheet is open; the parent
 * controls them through the two refs. A choice of provider goes back to the parent together with
 * its purpose, because each sheet has its own handler.
 */
import { LG_BREAKPOINT } from "common";
import { sized, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { Ref } from "react";
import type { ViewStyle } from "react-native";
import {
  BottomSheet,
  type BottomSheetHandle,
  Button,
  ButtonColor,
  ButtonVariant,
  Overlay,
  SafeAreaInset,
  SafeAreaLayout,
  useIsDimensions,
} from "ui";
import { PlusSvg } from "ui/icons";
import { AuthKind, type OAuthVariant, ProviderButtons } from "../ProviderSignIn";

export interface AuthScreenFooterProps {
  nextEnvironmentButtonShown: boolean;
  onNextEnvironmentPress: () => void;
  /**
   * The parent needs this handle to open and close the sheet. It is empty in wide windows, where
   * the sheets aren't rendered.
   */
  logInRef: Ref<BottomSheetHandle>;
  signUpRef: Ref<BottomSheetHandle>;
  openLogInVariant: () => void;
  openSignUpVariant: () => void;
  onLogInPress: (variant: OAuthVariant) => void;
  onSignUpPress: (variant: OAuthVariant) => void;
  /**
   * Called when either sheet closes, so the handler must cope with a sheet that is already closed.
   */
  onCloseBottomSheet: () => void;
  /**
   * Used instead of openLogInVariant in wide windows.
   */
  onMdLoginPress: () => void;
  onMdCreateWalletPress: () => void;
}

const SmallPlus = sized(PlusSvg, 18);

/** The two ways into the app. A phone offers the providers in sheets, a wide window on pages. */
export const AuthScreenFooter = observer(function AuthScreenFooter({
  nextEnvironmentButtonShown,
  onNextEnvironmentPress,
  logInRef,
  signUpRef,
  openLogInVariant,
  openSignUpVariant,
  onLogInPress,
  onSignUpPress,
  onCloseBottomSheet,
  onMdLoginPress,
  onMdCreateWalletPress,
}: AuthScreenFooterProps) {
  const strings = useStrings();
  // When the window becomes wide, the sheets are unmounted, including an open one. They start at
  // index -1, so they are closed when a narrow window brings them back.
  const isWide = useIsDimensions("lg");
  // The sheets sit in an Overlay outside the button area, so their content isn't bound to its
  // padding or width. Only the log-in sheet sets a test id prefix; the buttons in the other one
  // have no test ids.
  return (
    <>
      <Buttons insets={SafeAreaInset.BOTTOM}>
        <Button
          variant={ButtonVariant.PrimaryLight}
          color={ButtonColor.Secondary}
          title={strings["welcomeScreen.login"]}
          testID="login-btn"
          onPress={isWide ? onMdLoginPress : openLogInVariant}
        />
        <Button
          variant={ButtonVariant.Highlighted}
          color={ButtonColor.Secondary}
          Icon={SmallPlus}
          title={strings["welcome.createWalletButton"]}
          testID="create-wallet-btn"
          onPress={isWide ? onMdCreateWalletPress : openSignUpVariant}
        />
        {nextEnvironmentButtonShown && (
          <Button
            variant={ButtonVariant.PrimaryLight}
            color={ButtonColor.Secondary}
            title="Next Environment"
            onPress={onNextEnvironmentPress}
          />
        )}
      </Buttons>
      {!isWide && (
        <Overlay>
          <BottomSheet
            ref={logInRef}
            index={-1}
            title={strings["welcomeScreen.loginOptions"]}
            onClose={onCloseBottomSheet}
          >
            <SheetContent insets={SafeAreaInset.BOTTOM} extra={{ bottom: 15 }}>
              <ProviderButtons authKind={AuthKind.Login} testIDPrefix="login" onPress={onLogInPress} />
            </SheetContent>
          </BottomSheet>
          <BottomSheet
            ref={signUpRef}
            index={-1}
            title={strings["welcomeScreen.createWalletOptions"]}
            onClose={onCloseBottomSheet}
          >
            <SheetContent insets={SafeAreaInset.BOTTOM} extra={{ bottom: 15 }}>
              <ProviderButtons authKind={AuthKind.SignIn} onPress={onSignUpPress} />
            </SheetContent>
          </BottomSheet>
        </Overlay>
      )}
    </>
  );
});

/**
 * A phone window 400 wide leaves 370 for the buttons after the padding. Wide windows drop the side
 * padding, so that the buttons get the full 345.
 */
const Buttons = variance(SafeAreaLayout)(({ mediaQuery }) => ({
  root: {
    gap: 10,
    paddingTop: 15,
    paddingBottom: 15,
    paddingHorizontal: 15,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { alignSelf: "center", width: 345, paddingHorizontal: 0 } }),
  },
}));

const SheetContent = variance(SafeAreaLayout)(() => ({
  root: { gap: 15, paddingTop: 5, paddingHorizontal: 15 },
}));
