import { LG_BREAKPOINT } from "common";
import { sized, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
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
import { AuthKind, ProviderButtons, useAuthVariantPress, type WelcomeGroupProps } from "../ProviderSignIn";
import { switchEnvironment } from "./switchEnvironment";
import { WelcomeSlider } from "./WelcomeSlider";

const SmallPlus = sized(PlusSvg, 18);

/** The first screen for new users. The sign-in providers open in a sheet on the phone, on their own pages in wide windows. */
export const WelcomeBinding = observer(function WelcomeBinding({ navigation }: WelcomeGroupProps) {
  const root = useRoot();
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  const signIn = useAuthVariantPress();
  const [authKind, setAuthKind] = useState<AuthKind>();
  const sheet = useRef<BottomSheetHandle>(null);
  const isNew = authKind === AuthKind.SignIn;
  return (
    <CenteredCardLayout appVersion={root.deviceInfo.getAppVersionWithBuildNumber()} hideBackButton>
      <WelcomeSlider />
      <Buttons insets={SafeAreaInset.BOTTOM}>
        <Button
          variant={ButtonVariant.PrimaryLight}
          color={ButtonColor.Secondary}
          title={strings["welcomeScreen.login"]}
          testID="login-btn"
          onPress={() => (isWide ? navigation.navigate("MdLogin") : setAuthKind(AuthKind.Login))}
        />
        <Button
          variant={ButtonVariant.Highlighted}
          color={ButtonColor.Secondary}
          Icon={SmallPlus}
          title={strings["welcome.createWalletButton"]}
          testID="create-wallet-btn"
          onPress={() => (isWide ? navigation.navigate("CreateWallet") : setAuthKind(AuthKind.SignIn))}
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
      {!isWide && authKind !== undefined && (
        <Overlay>
          <BottomSheet
            ref={sheet}
            title={strings[isNew ? "welcomeScreen.createWalletOptions" : "welcomeScreen.loginOptions"]}
            onClose={() => setAuthKind(undefined)}
          >
            <SheetContent insets={SafeAreaInset.BOTTOM} extra={{ bottom: 15 }}>
              <ProviderButtons
                authKind={authKind}
                testIDPrefix={isNew ? undefined : "login"}
                onPress={(variant) => {
                  signIn(variant);
                  if (isNew) {
                    sheet.current?.snapToIndex(-1);
                  }
                }}
              />
            </SheetContent>
          </BottomSheet>
        </Overlay>
      )}
    </CenteredCardLayout>
  );
});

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
