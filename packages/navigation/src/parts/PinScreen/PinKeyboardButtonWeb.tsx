import { Pressable, type PressableProps, useTheme } from "common/views";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet } from "react-native";
import Animated, { type CSSAnimationKeyframes, css } from "react-native-reanimated";

interface Props extends Omit<PressableProps, "onPress"> {
  /** Makes the key flash as if it had been pressed. */
  isActive?: boolean;
  onPress?: () => void;
}

/**
 * A variant of `PinKeyboardButton` that flashes when it is pressed, because browsers don't show presses by themselves.
 * `PinKeyboard` doesn't use it.
 */
export const PinKeyboardButtonWeb = observer(function PinKeyboardButtonWeb({
  isActive = false,
  onPress,
  children,
  ...others
}: Props) {
  const [pressCount, setPressCount] = useState(0);
  return (
    <Pressable
      {...others}
      onPress={() => {
        onPress?.();
        setPressCount(pressCount + 1);
      }}
    >
      {children}
      {pressCount > 0 && <Flash key={pressCount} easing="ease" />}
      {isActive && <Flash easing="ease-in-out" />}
    </Pressable>
  );
});

const Flash = observer(function Flash({ easing }: { easing: "ease" | "ease-in-out" }) {
  const { palette } = useTheme();
  return (
    <Animated.View
      style={[styles.flash, { backgroundColor: palette.whitey, animationTimingFunction: easing }]}
    />
  );
});

const FADE: CSSAnimationKeyframes = { from: { opacity: 0.5 }, to: { opacity: 0 } };

const styles = css.create({
  flash: {
    ...StyleSheet.absoluteFill,
    pointerEvents: "none",
    opacity: 0,
    animationName: FADE,
    animationDuration: 300,
  },
});
