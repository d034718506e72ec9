import { useCallback, useState } from "react";

/** Returns a flag, and functions that set it to true and to false. */
export function useBoolean(initial = false): [value: boolean, setTrue: () => void, setFalse: () => void] {
  const [value, setValue] = useState(initial);
  const setTrue = useCallback(() => setValue(true), []);
  const setFalse = useCallback(() => setValue(false), []);
  return [value, setTrue, setFalse];
}
