import { observer } from "mobx-react-lite";
import {
  CurrencySelectionViewContainer,
  EXTRA_BOTTOM_OFFSET,
  SafeAreaInset,
  SafeAreaScrollView,
  WideBackButton,
} from "ui";
import { OtpTitle } from "../OtpTitle";
import type { OtpLayoutProps } from "./OtpLayoutProps";

/** The layout of a code prompt that replaces the page that needs the code. Its back button returns to that page. */
export const SwitchScreenOtpLayout = observer(function SwitchScreenOtpLayout({
  titleText,
  input,
  helpLink,
  resendButton,
  biometricButton,
  onCancel,
  backText = "",
  InfoBlock,
}: OtpLayoutProps) {
  return (
    <CurrencySelectionViewContainer>
      <WideBackButton title={backText} onPress={onCancel} />
      <SafeAreaScrollView
        insets={SafeAreaInset.BOTTOM}
        extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
        keyboardAvoiding
        contentContainerStyle={{ justifyContent: "center", gap: 25, paddingTop: 15, paddingHorizontal: 15 }}
      >
        {InfoBlock && <InfoBlock />}
        <OtpTitle text={titleText} />
        {input}
        {helpLink}
        {resendButton}
        {biometricButton}
      </SafeAreaScrollView>
    </CurrencySelectionViewContainer>
  );
});
