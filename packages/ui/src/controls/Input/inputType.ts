import type { TextInputProps } from "react-native";

export enum InputType {
  Default,
  Phone,
  Email,
  Password,
  Numeric,
}

const KEYBOARDS: Record<InputType, TextInputProps> = {
  [InputType.Default]: {},
  [InputType.Phone]: { keyboardType: "phone-pad", textContentType: "telephoneNumber" },
  [InputType.Email]: {
    keyboardType: "email-address",
    textContentType: "emailAddress",
    autoComplete: "email",
    autoCapitalize: "none",
  },
  [InputType.Password]: { textContentType: "password", autoComplete: "password", secureTextEntry: true },
  [InputType.Numeric]: { keyboardType: "numeric", inputMode: "decimal" },
};

export function getKeyboardProps({ type = InputType.Default }: { type?: InputType }): TextInputProps {
  return KEYBOARDS[type];
}

/**
 * Converts Arabic and Persian digits and decimal separators to ASCII. Arabic and Persian keyboards type these
 * characters even in number fields.
 */
export function toAsciiDigits(typed: string): string {
  return typed
    .replace(/[\u0660-\u0669\u06f0-\u06f9]/g, (digit) => String(digit.charCodeAt(0) % 16))
    .replace(/\u066b/g, ".");
}
