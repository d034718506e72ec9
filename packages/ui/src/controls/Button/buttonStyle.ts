/*
 * Turns a button's variant and colour into concrete styles for one theme. The colour is looked up
 * as a palette token and resolved to a main colour and a text colour, and then the variant decides
 * where these are used. Some variants, such as `Primary` and `Danger`, have fixed colours and
 * ignore the colour argument. The result belongs to the theme that was passed in, so it must be
 * computed again when the theme changes.
 */
import type { PaletteToken, Theme } from "common/views";
import type { TextStyle, ViewStyle } from "react-native";

export enum ButtonVariant {
  Default,
  ThemeButton,
  Text,
  Highlighted,
  Primary,
  PrimaryLight,
  SecondaryLight,
  Danger,
  TabletDefault,
  Orange,
  DangerFill,
}

export enum ButtonColor {
  Default,
  Primary,
  Secondary,
  Error,
  Success,
  White,
}

/**
 * `Default` has no token, which lets each variant choose its own fallback. The `Record` type
 * demands an entry for every new colour.
 */
const MAIN_COLORS: Record<ButtonColor, PaletteToken | undefined> = {
  [ButtonColor.Default]: undefined,
  [ButtonColor.Primary]: "primary",
  [ButtonColor.Secondary]: "info",
  [ButtonColor.Error]: "error",
  [ButtonColor.Success]: "success",
  [ButtonColor.White]: "whitey",
};

interface ButtonStyle {
  surface: ViewStyle;
  textColor: string;
  text?: TextStyle;
}

export function getButtonStyle(
  { palette, select, contrast, fontByWeight }: Theme,
  variant: ButtonVariant,
  color: ButtonColor,
): ButtonStyle {
  const token = MAIN_COLORS[color];
  const mainColor = token && palette[token];
  // For example, `Error` gives `palette.error` for both constants, while `Default` leaves
  // `mainColor` undefined and the text gets `palette.textMain`.
  const textColor = mainColor ?? palette.textMain;
  switch (variant) {
    case ButtonVariant.Default:
      return { surface: { borderWidth: 1, borderColor: textColor }, textColor };
    case ButtonVariant.ThemeButton:
      return {
        surface: {},
        textColor: palette.textPrimary,
        text: { ...fontByWeight("400"), marginHorizontal: "auto" },
      };
    case ButtonVariant.Text:
      return { surface: {}, textColor };
    // Here the main colour fills the surface instead of colouring the text, so the text needs
    // another colour as soon as there is a main colour.
    case ButtonVariant.Highlighted:
      return {
        surface: { backgroundColor: mainColor ?? palette.background },
        textColor: mainColor ? select(contrast(palette.textMain), palette.textMain) : palette.textMain,
      };
    case ButtonVariant.Primary:
      return { surface: { backgroundColor: palette.info }, textColor: palette.whitey };
    case ButtonVariant.PrimaryLight:
      return { surface: { backgroundColor: palette.additionalBlue2 }, textColor: palette.info };
    case ButtonVariant.SecondaryLight:
      return { surface: { backgroundColor: palette.uiPrimary, borderColor: "transparent" }, textColor };
    case ButtonVariant.Danger:
      return { surface: { backgroundColor: palette.additional5 }, textColor: palette.error };
    // Without vertical padding, the line height alone makes a button with one line of text 40
    // high.
    case ButtonVariant.TabletDefault:
      return {
        surface: {
          paddingVertical: 0,
          paddingHorizontal: 10,
          borderWidth: 0,
          backgroundColor: palette.whitey,
        },
        // Don't use the theme's text colour, because the background is white in both themes.
        textColor: mainColor ?? palette.blackout,
        text: { lineHeight: 40 },
      };
    case ButtonVariant.Orange:
      return { surface: { backgroundColor: palette.primary }, textColor };
    case ButtonVariant.DangerFill:
      return { surface: { backgroundColor: palette.error }, textColor: palette.whitey };
  }
}
