/*
 * Draws a row of touchable dots and reports the index of the pressed one. The parent owns the
 * current index, so a press changes nothing here until the parent passes a new value. Each dot
 * then animates its own colour between grey and the theme's primary colour.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from "react-native-reanimated";

/** The extra touch area above and below a dot. There is none at the sides, because the dots are close together. */
const VERTICAL = { top: 15, bottom: 15 };

interface Props {
  totalItems: number;
  /**
   * Counts from 0, while the labels for screen readers count from 1: index 0 of 3 is read as "1 /
   * 3".
   */
  currentSlideIndex: number;
  onPress: (index: number) => void;
}

/** Shows a dot for each slide. */
export function Pagination({ totalItems, currentSlideIndex, onPress }: Props) {
  return (
    <Row>
      {Array.from({ length: totalItems }, (_, index) => (
        <TouchableOpacity
          key={index}
          style={styles.target}
          hitSlop={VERTICAL}
          accessibilityLabel={`${index + 1} / ${totalItems}`}
          accessibilityState={{ selected: index === currentSlideIndex }}
          onPress={() => onPress(index)}
        >
          <Dot isActive={index === currentSlideIndex} />
        </TouchableOpacity>
      ))}
    </Row>
  );
}

const Dot = observer(function Dot({ isActive }: { isActive: boolean }) {
  const { primary } = useTheme().palette;
  // Starts at the final value, so the dots don't animate when they first appear.
  const progress = useSharedValue(Number(isActive));
  useEffect(() => {
    progress.value = withSpring(Number(isActive));
  }, [isActive, progress]);
  // The colour depends on primary too, so a theme change recolours the active dot without a new
  // spring.
  const color = useAnimatedStyle(
    () => ({ backgroundColor: interpolateColor(progress.value, [0, 1], ["#8d8d8d", primary]) }),
    [progress, primary],
  );
  return <Animated.View style={[styles.dot, color]} />;
});

const Row = variance(View)(() => ({
  root: { flexDirection: "row", justifyContent: "center", paddingTop: 10 },
}));

/**
 * With the padding, a target is 16 wide, and VERTICAL extends its height from 8 to 38.
 */
const styles = StyleSheet.create({
  target: { paddingHorizontal: 4 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
