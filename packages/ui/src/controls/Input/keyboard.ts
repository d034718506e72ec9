/*
 * Maps each kind of text field to the React Native props that choose its keyboard, autofill and
 * masking. The `Record` type makes the compiler reject an enum member without an entry.
 */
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
  // Returns the shared object itself, so callers may spread it but must not change it.
  return KEYBOARDS[type];
}
