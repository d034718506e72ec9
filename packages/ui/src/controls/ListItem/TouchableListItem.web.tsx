import { Pressable, useTheme } from "common/views";
import { View } from "react-native";
import { PRESSED_OPACITY, RowContent, rowStyles, TINT_OPACITY } from "./rowParts";
import { type TouchableListItemProps, TouchableListItemVariant } from "./TouchableListItemProps";

/**
 * A pressable row. Browsers can tell a tap from scrolling by themselves, so the row needs no gesture recognizer. This
 * makes lists faster.
 */
export function TouchableListItem({
  children,
  variant = TouchableListItemVariant.Primary,
  onPress,
  disabled = false,
  disabledStyle,
  style,
  bodyStyle,
  Icon,
  iconColor,
  ...others
}: TouchableListItemProps) {
  const { palette, chroma } = useTheme();
  const outerStyle = disabled && [rowStyles.disabled, disabledStyle];
  const body = [rowStyles.body, style, bodyStyle];
  const content = (
    <RowContent Icon={Icon} iconColor={iconColor}>
      {children}
    </RowContent>
  );
  return onPress ? (
    <Pressable
      {...others}
      onPress={onPress}
      disabled={disabled}
      activeOpacity={PRESSED_OPACITY}
      // Use a stronger tint, because `activeOpacity` fades the whole row, including the tint.
      pressedColor={chroma(palette[variant])
        .alpha(TINT_OPACITY / PRESSED_OPACITY)
        .hex()}
      containerStyle={outerStyle || {}}
      style={body}
    >
      {content}
    </Pressable>
  ) : (
    <View {...others} style={outerStyle}>
      <View style={body}>{content}</View>
    </View>
  );
}
