import type { ErrorObject } from "common";
import { useRoot } from "core";
import { observable, runInAction } from "mobx";
import { useState } from "react";

/**
 * Stores the text that a screen shows for its latest error. Returns three functions: one reads the text, one sets it
 * from an error, and one clears it.
 */
export function useBaseErrorDescription() {
  const root = useRoot();
  const [description] = useState(() => {
    const summary = observable.box<string | undefined>(undefined);
    const set = (text?: string) => runInAction(() => summary.set(text));
    return [
      () => summary.get(),
      (error: ErrorObject) => set(root.errorParser.describe(error).summary),
      () => set(),
    ] as const;
  });
  return description;
}
