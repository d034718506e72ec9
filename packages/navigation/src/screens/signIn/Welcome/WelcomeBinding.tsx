/*
 * Shows the slider above the log-in and create-wallet buttons, and connects them to navigation,
 * the sheets and the sign-in. The window width is checked on each press: wide windows navigate to
 * a page, others move a sheet to index 0. Inside a sheet, the chosen provider goes to the function
 * from useAuthVariantPress, which the separate pages use as well. The component holds no state for
 * the sheets, only their handles, and index -1 closes them.
 */
import { LG_BREAKPOINT } from "common";
import { sized, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import type { ViewStyle } from "react-native";
import {
  BottomSheet,
  type BottomSheetHandle,
  Button,
  ButtonColor,
  ButtonVariant,
  CenteredCardLayout,
  Overlay,
  SafeAreaInset,
  SafeAreaLayout,
  useIsDimensions,
} from "ui";
import { PlusSvg } from "ui/icons";
import {
  AuthKind,
  ProviderButtons,
  useAuthVariantPress,
  type WelcomeNavigationProps,
} from "../ProviderSignIn";
import { switchEnvironment } from "./switchEnvironment";
import { WelcomeSlider } from "./WelcomeSlider";

const SmallPlus = sized(PlusSvg, 18);

/**
 * The first screen for users who aren't signed in. The sign-in providers open in a sheet on the phone, and on separate
 * pages in wide windows.
 */
export const WelcomeBinding = observer(function WelcomeBinding({ navigation }: WelcomeNavigationProps) {
  const root = useRoot();
  const strings = useStrings();
  // Also decides whether the sheets exist at all. Widening the window removes an open sheet, and
  // narrowing it again mounts both at index -1, that is, closed.
  const isWide = useIsDimensions("lg");
  // Both sheets share this one function and therefore its throttle: a Google press in one sheet
  // also blocks Google in the other for a second.
  const signIn = useAuthVariantPress();
  const logInSheet = useRef<BottomSheetHandle>(null);
  const signUpSheet = useRef<BottomSheetHandle>(null);
  // Used both as the sheets' onClose handler and after a sign-up choice, so it may run when a
  // sheet is already closed. The optional calls cover wide windows, where the handles are null.
  const closeSheets = () => {
    logInSheet.current?.snapToIndex(-1);
    signUpSheet.current?.snapToIndex(-1);
  };
  // hasMultipleEnvironments is read during rendering, so that the observer can show the extra
  // button once a second environment is created.
  return (
    <CenteredCardLayout appVersion={root.deviceInfo.getAppVersionWithBuildNumber()} hideBackButton>
      <WelcomeSlider />
      <Buttons insets={SafeAreaInset.BOTTOM}>
        <Button
          variant={ButtonVariant.PrimaryLight}
          color={ButtonColor.Secondary}
          title={strings["welcomeScreen.login"]}
          testID="login-btn"
          onPress={() => (isWide ? navigation.navigate("MdLogin") : logInSheet.current?.snapToIndex(0))}
        />
        <Button
          variant={ButtonVariant.Highlighted}
          color={ButtonColor.Secondary}
          Icon={SmallPlus}
          title={strings["welcome.createWalletButton"]}
          testID="create-wallet-btn"
          onPress={() => (isWide ? navigation.navigate("CreateWallet") : signUpSheet.current?.snapToIndex(0))}
        />
        {root.configuration.hasMultipleEnvironments() && (
          <Button
            variant={ButtonVariant.PrimaryLight}
            color={ButtonColor.Secondary}
            title="Next Environment"
            onPress={() => void switchEnvironment(root)}
          />
        )}
      </Buttons>
      {!isWide && (
        <Overlay>
          <BottomSheet
            ref={logInSheet}
            index={-1}
            title={strings["welcomeScreen.loginOptions"]}
            onClose={closeSheets}
          >
            <SheetContent insets={SafeAreaInset.BOTTOM} extra={{ bottom: 15 }}>
              <ProviderButtons authKind={AuthKind.Login} testIDPrefix="login" onPress={signIn} />
            </SheetContent>
          </BottomSheet>
          <BottomSheet
            ref={signUpSheet}
            index={-1}
            title={strings["welcomeScreen.createWalletOptions"]}
            onClose={closeSheets}
          >
            <SheetContent insets={SafeAreaInset.BOTTOM} extra={{ bottom: 15 }}>
              <ProviderButtons
                authKind={AuthKind.SignIn}
                onPress={(variant) => {
                  // The sign-in isn't awaited, so the sheet closes while the provider is still
                  // being asked. The log-in sheet passes signIn directly and stays open after a
                  // choice.
                  signIn(variant);
                  closeSheets();
                }}
              />
            </SheetContent>
          </BottomSheet>
        </Overlay>
      )}
    </CenteredCardLayout>
  );
});

/**
 * On phones, the buttons fill the width except for 15 at each side. From LG_BREAKPOINT on, they
 * form a centred column of 345, without side padding that would make them narrower.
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

/**
 * The bottom distance isn't set here: each sheet passes it as extra, next to the inset for the
 * safe area.
 */
const SheetContent = variance(SafeAreaLayout)(() => ({
  root: { gap: 15, paddingTop: 5, paddingHorizontal: 15 },
}));
