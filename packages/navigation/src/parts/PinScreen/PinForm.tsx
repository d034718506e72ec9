import { LG_BREAKPOINT } from "common";
import { TouchableOpacity, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Text, type TextStyle, View } from "react-native";
import { Heading, LiveRegion } from "ui";
import { PinMask } from "./PinMask";
import { useSpacingByWindowShape } from "./useSpacingByWindowShape";

interface Props {
  title: string;
  getFilledLength: () => number;
  fullPinLength: number;
  hasError: boolean;
  errorText: string;
  /** The text of the link under the error. */
  errorAction: string;
  onErrorActionPress?: () => void;
  smallText?: boolean;
}

/** The title of a PIN step, a dot for each digit, and the error. */
export const PinForm = observer(function PinForm({
  title,
  getFilledLength,
  fullPinLength,
  hasError,
  errorText,
  errorAction,
  onErrorActionPress,
  smallText = false,
}: Props) {
  const paddingTop = useSpacingByWindowShape({ wide: 0, low: 20, high: 40 });
  const marginVertical = useSpacingByWindowShape({ wide: 20, low: 15, high: 30 });
  return (
    <Column style={{ paddingTop }}>
      <Title accessibilityLiveRegion="polite" smallText={smallText} testID="pin_change_status">
        {title}
      </Title>
      <View style={{ marginVertical }}>
        <PinMask getFilledLength={getFilledLength} fullPinLength={fullPinLength} smallDots={smallText} />
      </View>
      <ErrorBlock>
        {hasError && errorText ? <ErrorText testID="pin_error_text">{errorText}</ErrorText> : null}
        {hasError && errorAction ? (
          <TouchableOpacity
            accessibilityRole="link"
            hitSlop={10}
            onPress={onErrorActionPress}
            testID="pin_forgot_code"
          >
            <ErrorAction>{errorAction}</ErrorAction>
          </TouchableOpacity>
        ) : null}
      </ErrorBlock>
    </Column>
  );
});

// Use the full width even if the parent centres its children. Otherwise, the error would be too narrow, because its
// maximum width is a percentage of this width.
const Column = variance(View)(() => ({ root: { alignSelf: "stretch", alignItems: "center" } }));

// Limit the text size. Larger texts would leave no space for the sign-out button on a small screen, and users who have
// forgotten their PIN need that button. Don't set a line height on the phone, because Android would enlarge it beyond
// this limit.
const Title = variance(Heading)(
  ({ palette, fontByWeight, mediaQuery }) => ({
    root: {
      ...fontByWeight("600"),
      fontSize: 16,
      textAlign: "center",
      color: palette.textMain,
      ...mediaQuery<TextStyle>({ [LG_BREAKPOINT]: { fontSize: 24, lineHeight: 36 } }),
    },
    smallText: { fontSize: 16, lineHeight: 20 },
  }),
  () => ({ maxFontSizeMultiplier: 1.5 }),
);

// Reserve space for the error, so that nothing moves when it appears or disappears.
const ErrorBlock = variance(LiveRegion)(() => ({
  root: { alignItems: "center", gap: 4, minHeight: 44, maxWidth: "75%" },
}));

const getErrorTextProps = () => ({ maxFontSizeMultiplier: 1.3 });

const ErrorText = variance(Text)(
  ({ palette, fontByWeight }) => ({
    root: { ...fontByWeight("400"), fontSize: 14, textAlign: "center", color: palette.error },
  }),
  getErrorTextProps,
);

const ErrorAction = variance(Text)(
  ({ palette, fontByWeight }) => ({
    root: { ...fontByWeight("400"), fontSize: 14, textAlign: "center", color: palette.info },
  }),
  getErrorTextProps,
);
