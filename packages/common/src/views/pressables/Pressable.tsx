import { Pressable as NativePressable, StyleSheet, View } from "react-native";
import { isAccidentalDoublePress } from "./doublePress";
import { getPressFeedback } from "./getPressFeedback";
import type { PressableProps } from "./PressableProps";

/**
 * The base of buttons and other pressable controls. It isn't a MobX observer, because it doesn't read anything
 * observable and screens contain hundreds of these controls.
 */
export function Pressable({
  onPress,
  onLongPress,
  style,
  containerStyle,
  borderStyle,
  activeOpacity,
  pressedColor,
  rippleColor,
  underlayColor,
  dataSet: _dataSet,
  accessibilityRole = "button",
  children,
  ...others
}: PressableProps) {
  const { opacity, color } = getPressFeedback({ activeOpacity, pressedColor, rippleColor, underlayColor });
  const surface = [color && styles.clipped, containerStyle ?? style, borderStyle];
  return (
    <NativePressable
      {...others}
      accessibilityRole={accessibilityRole}
      onPress={
        onPress &&
        (({ currentTarget, nativeEvent: { pageX: x, pageY: y } }) => {
          if (!isAccidentalDoublePress(currentTarget, { x, y })) {
            onPress();
          }
        })
      }
      onLongPress={onLongPress && (() => onLongPress())}
      android_ripple={color ? { color, foreground: true } : null}
      style={opacity ? ({ pressed }) => [surface, pressed && { opacity }] : surface}
    >
      {containerStyle ? <View style={style}>{children}</View> : children}
    </NativePressable>
  );
}

const styles = StyleSheet.create({
  // Android only clips a ripple to rounded corners if the view clips its content, too.
  clipped: { overflow: "hidden" },
});
