import { createContext, type ReactNode, useContext } from "react";
import { KeyboardSpacer } from "./onScreenKeyboard";

/** Whether a surrounding view already keeps this one above the keyboard. */
export const IsAboveKeyboardContext = createContext(false);

interface Props {
  /** The distance between the children and the lower edge of the window while the keyboard is closed. */
  below?: number;
  children: ReactNode;
}

/**
 * Keeps its children above the open keyboard by adding an empty space below them. The parent must be a column.
 * Calculate `below` instead of measuring it, because the screen may still be moving during the measurement.
 */
export function AboveKeyboard({ below = 0, children }: Props) {
  return useContext(IsAboveKeyboardContext) ? (
    children
  ) : (
    <IsAboveKeyboardContext value={true}>
      {children}
      <KeyboardSpacer below={below} />
    </IsAboveKeyboardContext>
  );
}
