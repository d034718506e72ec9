/*
 * Draws the button behind a swiped row, and fades it in as the row opens.
 */
import { createStylesHook, TouchableOpacity } from "common/views";
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { CloseEye } from "ui/images";

interface Props {
  /** How far the user has swiped the row open, from 0 to 1. */
  progress: SharedValue<number>;
  /**
   * The button contains only an icon, so this label is all that a screen reader can announce.
   */
  accessibilityLabel: string;
  onPress: () => void;
}

export const NativeHideAction = observer(function NativeHideAction({ progress, ...others }: Props) {
  const styles = useHideActionStyles();
  // Maps -1 to 1 onto 0 to 1, so the opacity starts at 0.5 for a closed row, is 0.75 halfway and 1
  // when open.
  const fading = useAnimatedStyle(
    () => ({ opacity: interpolate(progress.value, [-1, 1], [0, 1]) }),
    [progress],
  );
  return (
    <Animated.View style={[styles.root, fading]}>
      <TouchableOpacity {...others} style={styles.button}>
        <CloseEye />
      </TouchableOpacity>
    </Animated.View>
  );
});

const useHideActionStyles = createStylesHook(({ palette }) =>
  StyleSheet.create({
    root: { flex: 1, width: 96, backgroundColor: palette.primary },
    button: { flex: 1, alignItems: "center", justifyContent: "center" },
  }),
);
