import { LG_BREAKPOINT } from "common";
import { useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { StyleSheet, Text, View, type ViewStyle } from "react-native";
import Animated, { css, cubicBezier } from "react-native-reanimated";
import { useIsDimensions } from "ui";

interface Props {
  getFilledLength: () => number;
  fullPinLength: number;
  smallDots?: boolean;
}

/** A dot for each digit of the PIN. It is filled once the user has entered the digit. */
export const PinMask = observer(function PinMask({ getFilledLength, fullPinLength, smallDots }: Props) {
  const filledLength = getFilledLength();
  return (
    <Row>
      <Spoken accessibilityLiveRegion="polite">{`${filledLength} / ${fullPinLength}`}</Spoken>
      {Array.from({ length: fullPinLength }, (_, index) => (
        <View key={index} style={styles.cell}>
          <PinMaskDot filled={index < filledLength} smallDots={smallDots} />
        </View>
      ))}
    </Row>
  );
});

export const PinMaskDot = observer(function PinMaskDot({
  filled,
  smallDots = false,
}: {
  filled: boolean;
  smallDots?: boolean;
}) {
  const { palette } = useTheme();
  const isWide = useIsDimensions("lg");
  const size = isWide && !smallDots ? 18 : 14;
  return (
    <Animated.View
      style={[
        styles.dot,
        { width: size, height: size, borderRadius: size / 2 },
        filled && { backgroundColor: palette.primary, transform: [{ scale: 1.25 }] },
      ]}
    />
  );
});

const Row = variance(View)(({ mediaQuery }) => ({
  root: {
    flexDirection: "row",
    justifyContent: "center",
    gap: 30,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { gap: 14 } }),
  },
}));

// This text is only for screen readers. Hide it with a transparent colour, because screen readers skip views that have
// no size or an opacity of 0.
const Spoken = variance(Text)(() => ({
  root: { ...StyleSheet.absoluteFill, overflow: "hidden", textAlign: "center", color: "transparent" },
}));

const styles = css.create({
  cell: { width: 20, height: 20, alignItems: "center", justifyContent: "center" },
  dot: {
    backgroundColor: "#8d8d8d",
    transform: [{ scale: 1 }],
    transitionProperty: ["backgroundColor", "transform"],
    transitionDuration: 250,
    // Make most of the change in the first frames, so that the dot reacts at once.
    transitionTimingFunction: cubicBezier(0.1, 0.8, 0.2, 1),
  },
});
