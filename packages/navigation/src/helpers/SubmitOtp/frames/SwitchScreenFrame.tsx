/*
 * Arranges the parts of the form for a one-time code as a full page: a back button on top and a
 * scrolling column below it that makes room for the keyboard. The back button calls `onCancel`, so
 * going back and cancelling are the same.
 */
import { useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { Button, ButtonVariant, EXTRA_BOTTOM_OFFSET, SafeAreaInset, SafeAreaScrollView } from "ui";
import { ArrowLeftWide } from "ui/icons";
import { OtpTitle } from "../OtpTitle";
import type { OtpFrameProps } from "./OtpFrameProps";

/** Takes the place of the page that needs the code, with a way back to it. */
export const SwitchScreenFrame = observer(function SwitchScreenFrame({
  titleText,
  input,
  helpLink,
  resendButton,
  biometricButton,
  onCancel,
  backText = "",
}: OtpFrameProps) {
  const { palette } = useTheme();
  // Without `backText` the button shows just the arrow. The keyboard offset is 50 with a biometric
  // button and 100 without one.
  return (
    <Page>
      <TopRow>
        <Button
          variant={ButtonVariant.Text}
          Icon={ArrowLeftWide}
          iconCustomColor={palette.uiAdditional1}
          title={backText}
          onPress={onCancel}
        />
      </TopRow>
      <SafeAreaScrollView
        insets={SafeAreaInset.BOTTOM}
        extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
        keyboardAvoiding
        keyboardVerticalOffset={biometricButton ? 50 : 100}
        contentContainerStyle={{ gap: 25, paddingHorizontal: 15 }}
      >
        <OtpTitle text={titleText} />
        {input}
        {helpLink}
        {resendButton}
        {biometricButton}
      </SafeAreaScrollView>
    </Page>
  );
});

const Page = variance(View)(() => ({ root: { flex: 1, width: "100%" } }));

/**
 * In a row the button keeps its own width at the start instead of stretching across the page.
 */
const TopRow = variance(View)(() => ({ root: { flexDirection: "row" } }));
