import type { ErrorObject } from "common";
import { useRoot } from "core";
import { observable, runInAction } from "mobx";
import { useState } from "react";

/** The text that a screen shows for its latest failure: how to read it, set it from an error, and clear it. */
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
