/*
 * Draws one key of the pad and leaves the handling of presses to `usePressOnTouchStart`. The
 * handlers from that hook are spread last, so they win over props of the same name in `others`.
 * The caller sets the size through `style`.
 */
import { type PressableProps, useTheme } from "common/views";
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { PressableNativeFeedback } from "ui";
import { usePressOnTouchStart } from "./usePressOnTouchStart";

interface Props extends PressableProps {
  onPress: () => void;
}

export const PinKeyboardButton = observer(function PinKeyboardButton({ onPress, style, ...others }: Props) {
  const { palette } = useTheme();
  return (
    <PressableNativeFeedback
      androidFlashColor={palette.textMain}
      style={[styles.key, style]}
      {...others}
      {...usePressOnTouchStart(onPress)}
    />
  );
});

const styles = StyleSheet.create({
  key: { alignItems: "center", justifyContent: "center", borderRadius: 5, overflow: "hidden" },
});
