import { observer } from "mobx-react-lite";
import { CenteredCardLayout, EXTRA_BOTTOM_OFFSET, SafeAreaInset, SafeAreaScrollView } from "ui";
import { OtpTitle } from "../OtpTitle";
import type { OtpLayoutProps } from "./OtpLayoutProps";

/** The layout of the code prompt on pages that the user can leave with the navigation's back button. */
export const OptionalOtpLayout = observer(function OptionalOtpLayout({
  titleText,
  input,
  helpLink,
  resendButton,
  biometricButton,
  appVersion = "",
}: OtpLayoutProps) {
  return (
    <CenteredCardLayout appVersion={appVersion}>
      <SafeAreaScrollView
        insets={SafeAreaInset.BOTTOM}
        extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
        contentContainerStyle={{ gap: 25, paddingTop: 25, paddingHorizontal: 15 }}
      >
        <OtpTitle text={titleText} />
        {input}
        {helpLink}
        {resendButton}
        {biometricButton}
      </SafeAreaScrollView>
    </CenteredCardLayout>
  );
});
