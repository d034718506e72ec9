/*
 * Keeps a boolean in component state, with setters that stay the same function across renders.
 */
import { useCallback, useState } from "react";

export function useBoolean(initial = false): [value: boolean, setTrue: () => void, setFalse: () => void] {
  const [value, setValue] = useState(initial);
  const setTrue = useCallback(() => setValue(true), []);
  const setFalse = useCallback(() => setValue(false), []);
  return [value, setTrue, setFalse];
}
