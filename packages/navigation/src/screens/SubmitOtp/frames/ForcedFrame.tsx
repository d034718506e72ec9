/*
 * Lays out the parts of a code prompt, which come in as ready-made elements, around a padlock and
 * a title. The frame holds no state of its own: the code input and its buttons belong to the
 * caller. Both the layout's back press and the sign-out text in the narrow layout end in the same
 * onCancel.
 */
import { TouchableOpacity, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { CenteredCardLayout, SafeAreaInset, SafeAreaScrollView, useIsDimensions } from "ui";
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
  const isWide = useIsDimensions("lg");
  // CenteredCardLayout gets the version and onCancel at either width; the row with the sign-out
  // text is added only below the "lg" width.
  return (
    <CenteredCardLayout appVersion={appVersion} onBackPress={onCancel}>
      {!isWide && (
        <TopRow>
          <TouchableOpacity onPress={onCancel} hitSlop={15}>
            <SignOutText>{strings["twoFactorAuthScreen.logout"]}</SignOutText>
          </TouchableOpacity>
          <Version>v{appVersion}</Version>
        </TopRow>
      )}
      <Page insets={SafeAreaInset.BOTTOM} keyboardAvoiding>
        <PadlockSvg style={{ alignSelf: "center" }} />
        <Column>
          <OtpTitle text={titleText} />
          {input}
          <Group>
            {resendButton}
            {helpLink}
            {biometricButton}
          </Group>
        </Column>
      </Page>
    </CenteredCardLayout>
  );
});

/**
 * With a text line of 20 in a height of 54, 17 remain above and below, so the hitSlop of 15 still
 * fits inside the row.
 */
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
 * The padding sits on the content and not on the scroll view, so it scrolls along and the scroll
 * area keeps its full size.
 */
const Page = variance(SafeAreaScrollView)(
  () => ({ root: {} }),
  () => ({ contentContainerStyle: { padding: 15 } }),
);

/**
 * The gap of 20 is the least distance between the parts; space-evenly shares out any height left
 * over.
 */
const Column = variance(View)(() => ({
  root: { flex: 1, gap: 20, justifyContent: "space-evenly" },
}));

/**
 * A button that the caller leaves out takes no gap, so the others close up.
 */
const Group = variance(View)(() => ({ root: { gap: 15 } }));
