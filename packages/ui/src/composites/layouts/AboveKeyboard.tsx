import { createContext, type ReactNode, useContext } from "react";
import { KeyboardSpace } from "./keyboard";

/** Whether a view ends above the keyboard by what surrounds it. */
export const IsAboveKeyboard = createContext(false);

interface Props {
  /** How far above the lower edge of the window the parent ends. */
  below?: number;
  children: ReactNode;
}

/**
 * Ends its children above the open keyboard. Their parent is a column down to the lower edge of the window, so that
 * nothing has to be known, or measured while screens move, of what stands above it.
 */
export function AboveKeyboard({ below = 0, children }: Props) {
  return useContext(IsAboveKeyboard) ? (
    children
  ) : (
    <IsAboveKeyboard value={true}>
      {children}
      <KeyboardSpace below={below} />
    </IsAboveKeyboard>
  );
}
