import { type Theme, useTheme } from "common/views";
import { observer } from "mobx-react-lite";
import { type ReactNode, useCallback, useId, useState } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { Defs, LinearGradient, Rect, Stop, Svg } from "react-native-svg";
import { scheduleOnRN } from "react-native-worklets";
import { WebHoverWrap } from "./WebHoverWrap";

const HOVER = { duration: 400 };

interface Props {
  /** The colours of the gradient, from the right edge to the left one. */
  colors?: readonly [right: string, left: string];
  /**
   * Replaces the gradient while the pointer is over the card. This currently has no effect, because `WebHoverWrap`
   * ignores the pointer.
   */
  hoverColor: string;
  children: (isHovered: boolean) => ReactNode;
}

/** The background of a large card, rendered behind its content. */
export const CardBackground = observer(function CardBackground({ colors, hoverColor, children }: Props) {
  const { palette } = useTheme();
  const [isHovered, setIsHovered] = useState(false);
  const opacity = useSharedValue(1);
  const startHovering = useCallback(() => {
    setIsHovered(true);
    opacity.value = withTiming(0, HOVER);
  }, [opacity]);
  const stopHovering = useCallback(() => {
    opacity.value = withTiming(1, HOVER, () => {
      scheduleOnRN(setIsHovered, false);
    });
  }, [opacity]);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.value }), [opacity]);
  return (
    <WebHoverWrap onHoverIn={startHovering} onHoverOut={stopHovering} isMouseEnter={isHovered} width={100}>
      {isHovered && <View style={[StyleSheet.absoluteFill, { backgroundColor: hoverColor }]} />}
      <Animated.View style={[StyleSheet.absoluteFill, fading]}>
        <Gradient colors={colors ?? [palette.background, palette.background]} />
      </Animated.View>
      {children(isHovered)}
    </WebHoverWrap>
  );
});

function Gradient({ colors: [right, left] }: { colors: readonly [string, string] }) {
  const id = useId();
  return (
    <Svg width="100%" height="100%" aria-hidden>
      <Defs>
        <LinearGradient id={id} x1="100%" y1="0%" x2="0%" y2="0%">
          <Stop offset="0%" stopColor={right} />
          <Stop offset="100%" stopColor={left} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}

/** Returns the rounded corners and the shadow of a large card. */
export function createCardStyle({ palette, chroma }: Theme): ViewStyle {
  return {
    overflow: "hidden",
    borderRadius: 15,
    boxShadow: `0px 2px 10px ${chroma(palette.blackout).alpha(0.15).hex()}`,
  };
}
