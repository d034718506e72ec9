/*
 * Draws a placeholder bar with a band of light that sweeps across it in an endless loop. The outer
 * view sets the size and clips, the layer inside it moves, and the innermost one carries the
 * gradient. Reanimated runs the sweep as a CSS animation, so no React state drives it.
 */
import { useTheme } from "common/views";
import { observer } from "mobx-react-lite";
import { type ComponentPropsWithRef, useContext } from "react";
import { type DimensionValue, View } from "react-native";
import Animated, { type CSSAnimationKeyframes, css } from "react-native-reanimated";
import { IsCoveredContext } from "../../theme";
import { getBackgroundImageStyle } from "./getBackgroundImageStyle";

export enum SkeletonColor {
  Light,
  Dark,
}

interface Props extends ComponentPropsWithRef<typeof View> {
  /** The full width by default. */
  width?: DimensionValue;
  height?: DimensionValue;
  /**
   * Gives the bar round ends, because a radius of 9999 is limited by the bar's size.
   */
  isRounded?: boolean;
  /** The space above and below the bar. */
  gap?: number;
  color?: SkeletonColor;
}

/**
 * The percentages refer to the moving layer, which is as wide as the bar. The light therefore
 * starts just outside the left edge, is centred at half opacity after 750 ms, and leaves on the
 * right.
 */
const SWEEP: CSSAnimationKeyframes = {
  from: { opacity: 0, transform: [{ translateX: "-100%" }] },
  to: { opacity: 1, transform: [{ translateX: "100%" }] },
};

/** A placeholder for something that is still loading: a bar with a light that moves across it. */
export const BaseSkeleton = observer(function BaseSkeleton({
  width,
  height = 15,
  isRounded = false,
  gap = 0,
  color = SkeletonColor.Dark,
  style,
  ...others
}: Props) {
  const { palette, isDark } = useTheme();
  // While this is set, the animation is left out and the light stands still.
  const isCovered = useContext(IsCoveredContext);
  // `style` comes last, so callers can override the computed size and colour.
  return (
    <View
      aria-hidden
      {...others}
      style={[
        styles.bar,
        {
          width: width || "100%",
          height,
          marginVertical: gap,
          borderRadius: isRounded ? 9999 : 6,
          backgroundColor: color === SkeletonColor.Light ? palette.uiPrimary : palette.uiSecondary,
        },
        style,
      ]}
    >
      <Animated.View style={[styles.sweep, !isCovered && styles.sweeping]}>
        <View style={[styles.light, { opacity: isDark ? 0.15 : 0.8 }]} />
      </Animated.View>
    </View>
  );
});

const styles = css.create({
  bar: { overflow: "hidden" },
  sweep: {
    position: "absolute",
    width: "100%",
    height: "100%",
  },
  sweeping: {
    animationName: SWEEP,
    animationDuration: 1500,
    animationTimingFunction: "linear",
    animationIterationCount: "infinite",
  },
  light: {
    flex: 1,
    ...getBackgroundImageStyle("linear-gradient(to left, #ffffff00, #ffffff, #ffffff00)"),
  },
});
