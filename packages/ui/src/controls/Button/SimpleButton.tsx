/*
 * Renders a title centred in an outlined pressable, with an optional icon at the left. The
 * remaining props go on to `PressableNativeFeedback`, which adds the tint while the button is
 * pressed.
 */
import { createStylesHook, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { StyleSheet, Text, View } from "react-native";
import type { Icon as IconView } from "../../icons";
import { PressableNativeFeedback, type PressableNativeFeedbackProps } from "./PressableNativeFeedback";

/**
 * Callers can't replace the content or the outline, because the props for these are left out of
 * the type.
 */
interface Props
  extends Omit<PressableNativeFeedbackProps, "children" | "style" | "containerStyle" | "borderStyle"> {
  title: string;
  Icon?: IconView;
}

/** An outlined button with a logo at its left edge. */
export const SimpleButton = observer(function SimpleButton({
  title,
  disabled = false,
  Icon,
  ...others
}: Props) {
  const styles = useSimpleButtonStyles();
  return (
    <PressableNativeFeedback
      {...others}
      disabled={disabled}
      containerStyle={[styles.surface, disabled && styles.disabled]}
      borderStyle={styles.border}
    >
      {Icon && (
        <View style={styles.logo}>
          <Icon />
        </View>
      )}
      <View style={styles.center}>
        <Title>{title}</Title>
      </View>
    </PressableNativeFeedback>
  );
});

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("600"), textAlign: "center", color: palette.textMain },
}));

/**
 * The logo is taken out of the layout, so the title stays centred with or without it. The padding
 * of 40 plus the margin of 10 keeps 50 free on each side, which is the logo's width, so a long
 * title doesn't run under it. Change these numbers together.
 */
const useSimpleButtonStyles = createStylesHook(({ palette }) =>
  StyleSheet.create({
    surface: { paddingVertical: 15, paddingHorizontal: 40, backgroundColor: palette.background },
    disabled: { opacity: 0.5 },
    border: { borderWidth: 1, borderColor: palette.uiSecondary, borderRadius: 6 },
    logo: {
      position: "absolute",
      top: 0,
      bottom: 0,
      left: 0,
      width: 50,
      alignItems: "center",
      justifyContent: "center",
    },
    center: { alignItems: "center", marginHorizontal: 10 },
  }),
);
