/*
 * Shows the code prompt in a centred card whose only exit is signing out. The padlock, title and
 * input come first, followed by the buttons and the help link. `backText`, `InfoBlock` and
 * `layoutStyle` are accepted by the props type but not read, so they have no effect in this frame.
 */
import { TouchableOpacity, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import {
  CenteredCardLayout,
  EXTRA_BOTTOM_OFFSET,
  SafeAreaInset,
  SafeAreaScrollView,
  useIsDimensions,
} from "ui";
import { PadlockSvg } from "ui/images";
import { OtpTitle } from "../OtpTitle";
import type { OtpFrameProps } from "./OtpFrameProps";

/** Without a code there is only the way out of the account. */
export const ForcedFrame = observer(function ForcedFrame({
  titleText,
  input,
  helpLink,
  resendButton,
  biometricButton,
  onCancel,
  appVersion = "",
}: OtpFrameProps) {
  const strings = useStrings();
  // Only the narrow layout draws its own row with the sign-out link and version. The card layout
  // gets the same handler, label and version at every width.
  const isWide = useIsDimensions("lg");
  return (
    <CenteredCardLayout
      appVersion={appVersion}
      onBackPress={onCancel}
      backLabel={strings["twoFactorAuthScreen.logout"]}
    >
      {!isWide && (
        <TopRow>
          <TouchableOpacity onPress={onCancel} hitSlop={15}>
            <SignOutText>{strings["twoFactorAuthScreen.logout"]}</SignOutText>
          </TouchableOpacity>
          <Version>v{appVersion}</Version>
        </TopRow>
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

const TopRow = variance(View)(() => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 54,
    paddingHorizontal: 15,
  },
}));

const SignOutText = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, lineHeight: 20, color: palette.textMain },
}));

const Version = variance(Text)(({ palette }) => ({
  root: { fontSize: 13, lineHeight: 16, color: palette.uiMain },
}));

/**
 * The automatic margin takes up any spare height and so pushes the group to the bottom. Parts that
 * are `undefined` or `false` draw nothing and leave no gap.
 */
const Group = variance(View)(() => ({ root: { gap: 15, marginTop: "auto" } }));
