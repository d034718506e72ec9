/*
 * Arranges the code prompt as a scrollable column, with an optional info block on top, the title
 * and input in the middle, and the link and buttons below.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View, type ViewStyle } from "react-native";
import {
  Button,
  ButtonColor,
  ButtonVariant,
  EXTRA_BOTTOM_OFFSET,
  SafeAreaInset,
  SafeAreaScrollView,
  useIsDimensions,
} from "ui";
import { OtpTitle } from "../OtpTitle";
import type { OtpLayoutProps } from "./OtpLayoutProps";

/** The layout of the code prompt on pages that have their own header, and in the cards of the wide layout. */
export const CardOtpLayout = observer(function CardOtpLayout({
  titleText,
  input,
  helpLink,
  resendButton,
  biometricButton,
  onCancel,
  InfoBlock,
  layoutStyle,
}: OtpLayoutProps) {
  const strings = useStrings();
  // `onCancel` is only reachable from here in the wide layout. In the narrow one, the surrounding
  // page has to offer the way back.
  const isWide = useIsDimensions("lg");
  return (
    <SafeAreaScrollView
      insets={SafeAreaInset.BOTTOM}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
      keyboardAvoiding
    >
      <Card style={layoutStyle}>
        {InfoBlock && <InfoBlock />}
        <Middle>
          <OtpTitle text={titleText} />
          {input}
        </Middle>
        {helpLink}
        {resendButton}
        {biometricButton}
        {isWide && (
          <Button
            variant={ButtonVariant.PrimaryLight}
            color={ButtonColor.Secondary}
            title={strings["GoBack.text"]}
            onPress={onCancel}
            testID="go_back_button"
          />
        )}
      </Card>
    </SafeAreaScrollView>
  );
});

/**
 * The scroll view already adds `EXTRA_BOTTOM_OFFSET` at the bottom. Subtracting it in the wide
 * layout makes both add up to 20, like the other sides.
 */
const Card = variance(View)(({ mediaQuery }) => ({
  root: {
    flexGrow: 1,
    gap: 15,
    padding: 15,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { padding: 20, paddingBottom: 20 - EXTRA_BOTTOM_OFFSET } }),
  },
}));

/**
 * Takes the card's spare height, which centres the title and input and moves the rest to the
 * bottom.
 */
const Middle = variance(View)(() => ({ root: { flexGrow: 1, gap: 25, justifyContent: "center" } }));
