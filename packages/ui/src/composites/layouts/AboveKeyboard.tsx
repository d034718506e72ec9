import { createContext, type ReactNode, useContext } from "react";
import { KeyboardSpace } from "./onScreenKeyboard";

/** Whether a surrounding view already keeps this one above the keyboard. */
export const IsAboveKeyboardContext = createContext(false);

interface Props {
  /** The distance between the lower edges of the parent and the window. */
  below?: number;
  children: ReactNode;
}

/**
 * Keeps its children above the open keyboard by adding an empty space below them. The parent must be a column. If the
 * column ends above the lower edge of the window, set `below` to the distance between them. Because this distance is
 * known, nothing has to be measured while screens are moving.
 */
export function AboveKeyboard({ below = 0, children }: Props) {
  return useContext(IsAboveKeyboardContext) ? (
    children
  ) : (
    <IsAboveKeyboardContext value={true}>
      {children}
      <KeyboardSpace below={below} />
    </IsAboveKeyboardContext>
  );
}
