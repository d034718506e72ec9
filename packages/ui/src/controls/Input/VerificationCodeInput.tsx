/*
 * Lays a row of cells over a native text field with transparent text. The field handles typing,
 * focus and selection, while the cells only draw the value and the caret. The caller owns the
 * value: typed text goes through `toAsciiDigits` to `setValue`, and comes back through `getValue`
 * on the next render. An error appears below the frame.
 */
import { LG_BREAKPOINT } from "common";
import { createStylesHook, useBoolean, useTheme } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type Ref, useState } from "react";
import { StyleSheet, Text, TextInput, type TextStyle, View, type ViewStyle } from "react-native";
import { ErrorMarkdown } from "../Markdown";
import { toAsciiDigits } from "./inputType";

interface Props {
  /** A ref to the native text field, for example to focus it. */
  inputRef?: Ref<TextInput>;
  /**
   * Limits the typed text, but doesn't set the number of cells. That comes from the placeholder's
   * length, so the two should agree.
   */
  maxLength?: number;
  /** Returns a text with one character for each digit of the code. */
  getPlaceholder?: () => string | undefined;
  /**
   * Called during rendering, as are the other getters, so the observables that they read re-render
   * this field.
   */
  getValue?: () => string | undefined;
  /**
   * Must update what `getValue` returns. Otherwise, the controlled field goes back to its old
   * text.
   */
  setValue: (text: string) => void;
  /** Returns the error as Markdown. */
  getError?: () => string | null | undefined;
  onFocus?: () => void;
  onLinkPress?: (href: string) => void;
}

/** A field for one-time codes. Its text is invisible, and cells on top of it show the digits. */
export const VerificationCodeInput = observer(function VerificationCodeInput({
  inputRef,
  maxLength,
  getPlaceholder,
  getValue,
  setValue,
  getError,
  onFocus,
  onLinkPress,
}: Props) {
  const { palette } = useTheme();
  const strings = useStrings();
  const styles = useCodeStyles();
  const [isFocused, setFocused, setBlurred] = useBoolean();
  // The native caret is transparent, so this position decides which cell is underlined. With six
  // cells and "123" typed, the caret is at 3, which underlines the fourth cell. After the sixth
  // digit it is at 6, and no cell matches.
  const [caret, setCaret] = useState(0);
  const value = getValue?.() ?? "";
  // Without an error, only the margin goes away. The Markdown component stays mounted and gets the
  // empty value.
  const error = getError?.();
  return (
    <>
      <View style={[styles.frame, isFocused && styles.focused]}>
        <TextInput
          ref={inputRef}
          testID="2fa-input"
          accessibilityLabel={strings.enter2FaCode}
          keyboardType="numeric"
          inputMode="decimal"
          autoComplete="one-time-code"
          maxLength={maxLength}
          value={value}
          onChangeText={(typed) => setValue(toAsciiDigits(typed))}
          onSelectionChange={({ nativeEvent }) => setCaret(nativeEvent.selection.start)}
          onFocus={() => {
            setFocused();
            onFocus?.();
          }}
          onBlur={setBlurred}
          selectionColor="transparent"
          placeholderTextColor={palette.textAdditional3}
          style={styles.field}
        />
        <View aria-hidden style={styles.cells}>
          {Array.from(getPlaceholder?.() ?? "", (_, index) => (
            <View key={index} style={styles.cell}>
              <Text
                maxFontSizeMultiplier={1.5}
                style={[styles.digit, index < value.length && styles.typedDigit]}
              >
                {value[index] ?? "0"}
              </Text>
              <View style={[styles.caret, index === caret && styles.caretHere]} />
            </View>
          ))}
        </View>
      </View>
      <View style={error ? styles.error : null}>
        <ErrorMarkdown onPress={onLinkPress}>{error}</ErrorMarkdown>
      </View>
    </>
  );
});

/**
 * The cells cover the field, so they must keep ignoring touches for a tap to reach it. Each is 16
 * wide and they share the rest of the frame evenly: six cells take 96 of the 182 inside the
 * border, which leaves gaps of about 12. The field's letter spacing spreads the invisible digits
 * in a similar way, so that a tap lands near the digit it is aimed at. Adjust the width, the
 * spacing and the font size together.
 */
const useCodeStyles = createStylesHook(({ palette, fontByWeight, mediaQuery }) =>
  StyleSheet.create({
    frame: {
      width: 184,
      marginHorizontal: "auto",
      marginBottom: "auto",
      borderWidth: 1,
      borderColor: palette.uiSecondary,
      borderRadius: 6,
      ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { padding: 0 } }),
    },
    focused: { borderColor: palette.info },
    field: {
      ...fontByWeight("700"),
      minHeight: 46,
      paddingHorizontal: 10,
      outlineStyle: "solid",
      outlineWidth: 0,
      fontSize: 16,
      letterSpacing: 20,
      color: "transparent",
      ...mediaQuery<TextStyle>({ [LG_BREAKPOINT]: { marginBottom: 0, paddingVertical: 12 } }),
    },
    cells: {
      ...StyleSheet.absoluteFill,
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "space-evenly",
      pointerEvents: "none",
    },
    cell: { width: 16, alignItems: "center" },
    digit: {
      ...fontByWeight("700"),
      fontSize: 16,
      fontVariant: ["tabular-nums"],
      color: palette.textAdditional3,
    },
    typedDigit: { color: palette.textAdditional1 },
    error: { marginTop: 8 },
    caret: { width: 13, height: 2 },
    caretHere: { backgroundColor: palette.info },
  }),
);
