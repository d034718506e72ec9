import { createStylesHook, useBoolean, useTheme } from "common/views";
import { observer } from "mobx-react-lite";
import { type ComponentType, type Ref, useContext } from "react";
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from "react-native";
import { PhoneSvg } from "../../icons";
import { IsCoveredContext, scaleHeightWithFont } from "../../theme";
import { LiveRegionText } from "../LiveRegion";
import { getKeyboardProps, InputType, toAsciiDigits } from "./inputType";

export enum InputVariant {
  Default,
  Error,
  Info,
  Success,
}

export enum IconPosition {
  Left,
  Right,
}

export interface InputProps extends TextInputProps {
  /** A ref to the native text field, for example to focus it. */
  ref?: Ref<TextInput>;
  type?: InputType;
  /** Determines the colour of the frame and of the message. */
  variant?: InputVariant;
  label?: string;
  LabelComponent?: ComponentType;
  message?: string;
  Icon?: ComponentType;
  /** The icon is only rendered if this is `Left`. Use `Slot` to show something on the right. */
  iconPosition?: IconPosition;
  iconBackgroundShown?: boolean;
  iconStyle?: StyleProp<ViewStyle>;
  Slot?: ComponentType;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  innerContainerStyle?: StyleProp<ViewStyle>;
}

/** A text field with a label above it, an icon and a slot beside it, and a message below it. */
export const Input = observer(function Input({
  ref,
  type = InputType.Default,
  variant = InputVariant.Default,
  label,
  LabelComponent,
  message,
  Icon = type === InputType.Phone ? PhoneIcon : undefined,
  iconPosition = IconPosition.Left,
  iconBackgroundShown = true,
  iconStyle,
  Slot,
  disabled = false,
  onChangeText,
  onFocus,
  onBlur,
  containerStyle,
  innerContainerStyle,
  style,
  ...others
}: InputProps) {
  const { palette } = useTheme();
  const styles = useInputStyles();
  const [isFocused, setFocused, setBlurred] = useBoolean();
  const isCovered = useContext(IsCoveredContext);
  const variantColor = {
    [InputVariant.Default]: undefined,
    [InputVariant.Error]: palette.error,
    [InputVariant.Info]: palette.info,
    [InputVariant.Success]: palette.success,
  }[variant];
  return (
    <View style={containerStyle}>
      {LabelComponent ? <LabelComponent /> : label !== undefined && <Text style={styles.label}>{label}</Text>}
      <View
        style={[
          styles.frame,
          isFocused && !disabled && styles.focused,
          disabled && styles.disabled,
          variantColor !== undefined && { borderColor: variantColor },
          innerContainerStyle,
        ]}
      >
        {Icon && iconPosition === IconPosition.Left && (
          <View
            style={[
              styles.icon,
              iconBackgroundShown ? styles.iconWithBackground : styles.iconAlone,
              isFocused && styles.focused,
              iconStyle,
            ]}
          >
            <Icon />
          </View>
        )}
        <TextInput
          // Remount the field once the sign-in or another tab no longer covers it, because `autoFocus` has no effect on
          // a field that is already mounted.
          key={others.autoFocus ? String(isCovered) : undefined}
          ref={ref}
          accessibilityLabel={label ?? others.placeholder}
          placeholderTextColor={palette.textAdditional3}
          // A link may open a form while the PIN screen covers it. If the user types the PIN on a keyboard, it must not
          // end up in the form's field.
          editable={!disabled && !isCovered}
          {...getKeyboardProps({ type })}
          {...{ "aria-invalid": variant === InputVariant.Error }}
          {...others}
          // Up to Android 8, the keyboard opens even for a read-only field, and would cover the PIN pad.
          autoFocus={others.autoFocus && !isCovered}
          onChangeText={(typed) => onChangeText?.(type === InputType.Numeric ? toAsciiDigits(typed) : typed)}
          onFocus={(event) => {
            setFocused();
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setBlurred();
            onBlur?.(event);
          }}
          style={[styles.text, style]}
        />
        {Slot && <Slot />}
      </View>
      <LiveRegionText style={[styles.message, variantColor !== undefined && { color: variantColor }]}>
        {message}
      </LiveRegionText>
    </View>
  );
});

const PhoneIcon = observer(function PhoneIcon() {
  return <PhoneSvg width={16} height={16} color={useTheme().palette.foreground} />;
});

const useInputStyles = createStylesHook(({ palette, fontByWeight }) =>
  StyleSheet.create({
    label: {
      ...fontByWeight("700"),
      minHeight: 16,
      marginBottom: 10,
      fontSize: 14,
      lineHeight: 16,
      color: palette.textMain,
    },
    frame: {
      flexDirection: "row",
      height: scaleHeightWithFont(50),
      overflow: "hidden",
      borderWidth: 1,
      borderColor: palette.uiSecondary,
      borderRadius: 6,
      backgroundColor: palette.background,
    },
    focused: { borderColor: palette.info },
    disabled: { opacity: 0.5 },
    icon: { maxWidth: 50, alignItems: "center", justifyContent: "center", padding: 15 },
    iconWithBackground: {
      borderRightWidth: 1,
      borderColor: palette.uiSecondary,
      backgroundColor: palette.uiPrimary,
    },
    iconAlone: { paddingRight: 0 },
    text: {
      ...fontByWeight("400"),
      flex: 1,
      minWidth: 0,
      paddingHorizontal: 10,
      paddingVertical: 8,
      outlineStyle: "solid",
      outlineWidth: 0,
      fontSize: 15,
      lineHeight: 17,
      color: palette.textMain,
    },
    message: {
      ...fontByWeight("500"),
      marginTop: 12,
      fontSize: 12,
      lineHeight: 18,
      color: palette.textSecondary,
    },
  }),
);
