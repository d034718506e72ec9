import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import {
  CenteredCardLayout,
  EXTRA_BOTTOM_OFFSET,
  SafeAreaInset,
  SafeAreaScrollView,
  useIsDimensions,
} from "ui";
import { PadlockSvg } from "ui/images";
import { BackAndVersionRow } from "../../BackAndVersionRow";
import { OtpTitle } from "../OtpTitle";
import type { OtpLayoutProps } from "./OtpLayoutProps";

/** The layout of the code prompt at sign-in. The back button signs the user out. */
export const ForcedOtpLayout = observer(function ForcedOtpLayout({
  titleText,
  input,
  helpLink,
  resendButton,
  biometricButton,
  onCancel,
  appVersion = "",
}: OtpLayoutProps) {
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  return (
    <CenteredCardLayout
      appVersion={appVersion}
      onBackPress={onCancel}
      backLabel={strings["twoFactorAuthScreen.logout"]}
    >
      {!isWide && (
        <BackAndVersionRow
          appVersion={appVersion}
          onBack={onCancel}
          backText={strings["twoFactorAuthScreen.logout"]}
        />
      )}
      <SafeAreaScrollView
        insets={SafeAreaInset.BOTTOM}
        extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
        keyboardAvoiding
        contentContainerStyle={{ gap: 25, paddingTop: 15, paddingHorizontal: 15 }}
      >
        <PadlockSvg style={{ alignSelf: "center" }} />
        <OtpTitle text={titleText} />
        {input}
        <Group>
          {resendButton}
          {helpLink}
          {biometricButton}
        </Group>
      </SafeAreaScrollView>
    </CenteredCardLayout>
  );
});

const Group = variance(View)(() => ({ root: { gap: 15, marginTop: "auto" } }));
