/*
 * Renders a button from an optional icon, a title, a check mark and a spinner. The variant and
 * colour are turned into styles by `getButtonStyle`, and a pressable view handles touches and
 * accessibility. While the button is loading, its icon and title stay in the layout but become
 * transparent, and the spinner lies on top of them.
 */
import { useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from "react-native";
import { CheckSvg, type Icon as IconView } from "../../icons";
import { Spinner } from "../Spinner";
import { ButtonColor, ButtonVariant, getButtonStyle } from "./buttonStyle";
import { PressableNativeFeedback, type PressableNativeFeedbackProps } from "./PressableNativeFeedback";

export enum ButtonIconPosition {
  Left,
  Right,
}

/** A control without a title needs a label for screen readers. */
export type Labelled =
  { title: string; accessibilityLabel?: string } | { title?: undefined; accessibilityLabel: string };

/**
 * `accessibilityLabel` is taken out of the pressable's props so that `Labelled` alone decides when
 * it is required. The other omitted props are set by the button itself.
 */
export type ButtonProps = Labelled &
  Omit<PressableNativeFeedbackProps, "children" | "borderStyle" | "containerStyle" | "accessibilityLabel"> & {
    variant?: ButtonVariant;
    color?: ButtonColor;
    /** Shows a spinner instead of the icon and the title, and ignores presses. */
    isLoading?: boolean;
    Icon?: IconView;
    iconPosition?: ButtonIconPosition;
    /** Only applies to an icon on the left. */
    iconCustomColor?: string;
    /** Marks the selected one of several buttons. */
    checked?: boolean;
    extraBorderRadius?: number;
    textStyle?: StyleProp<TextStyle>;
  };

export const Button = observer(function Button({
  title,
  variant = ButtonVariant.Default,
  color = ButtonColor.Default,
  disabled = false,
  isLoading = false,
  Icon,
  iconPosition = ButtonIconPosition.Left,
  iconCustomColor,
  checked = false,
  extraBorderRadius = 10,
  textStyle,
  style,
  accessibilityLabel,
  accessibilityState,
  ...others
}: ButtonProps) {
  const theme = useTheme();
  const { palette } = theme;
  // `textColor` is shared by the title, the icons, the spinner and the Android press effect, so
  // they match in every variant.
  const { surface, text, textColor } = getButtonStyle(theme, variant, color);
  const isThemeButton = variant === ButtonVariant.ThemeButton;
  // Loading dims the button and blocks presses just as `disabled` does, but only loading is also
  // announced as busy.
  const isInactive = disabled || isLoading;
  // Without a title, the gap is 0, so that a lone icon stays centred. With a title it is 10,
  // except that a left icon in a `ThemeButton` gets a margin of -10.
  const iconGap = title === undefined ? 0 : 10;
  // Hide the contents without removing them, so that the button keeps its size.
  const covered = isLoading && styles.covered;
  // The order of the props matters. Callers can replace the two colours before `others`, but not
  // what follows it. Within `accessibilityState`, the caller's values come last and win over
  // `busy` and `selected`. Likewise, `style` comes last in the container and can override the
  // dimming.
  return (
    <PressableNativeFeedback
      underlayColor="transparent"
      androidFlashColor={textColor}
      {...others}
      accessibilityLabel={accessibilityLabel ?? title}
      accessibilityState={{ busy: isLoading, ...(checked && { selected: true }), ...accessibilityState }}
      dataSet={{ appButton: `button-${ButtonVariant[variant]}-color-${ButtonColor[color]}` }}
      disabled={isInactive}
      containerStyle={[styles.root, isInactive && styles.inactive, surface, style]}
      borderStyle={[
        isThemeButton && { borderWidth: 1, borderColor: palette.uiSecondary },
        { borderRadius: extraBorderRadius },
      ]}
    >
      {isLoading && (
        <View style={styles.spinner}>
          <Spinner size={21} color={textColor} />
        </View>
      )}
      {Icon && iconPosition === ButtonIconPosition.Left && (
        <Icon
          color={iconCustomColor ?? textColor}
          style={[styles.icon, { marginRight: isThemeButton ? -iconGap : iconGap }, covered]}
        />
      )}
      {title !== undefined && <Title style={[text, { color: textColor }, textStyle, covered]}>{title}</Title>}
      {checked && <CheckSvg color={palette.uiAdditional1} style={styles.check} />}
      {Icon && iconPosition === ButtonIconPosition.Right && (
        <Icon color={textColor} style={[styles.icon, { marginLeft: iconGap }, covered]} />
      )}
    </PressableNativeFeedback>
  );
});

/**
 * Shrinking lets a long title wrap within the button instead of pushing the icon out.
 */
const Title = variance(Text)(({ fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, fontSize: 16, lineHeight: 20, textAlign: "center" },
}));

const styles = StyleSheet.create({
  root: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    padding: 15,
    borderRadius: 10,
  },
  inactive: { opacity: 0.5 },
  // Keeps a button with an icon as tall as a button without one.
  icon: { marginVertical: -1 },
  covered: { opacity: 0 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  check: { position: "absolute", top: 15, right: 15 },
});
