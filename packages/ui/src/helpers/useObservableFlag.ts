import { observable, runInAction } from "mobx";
import { useState } from "react";

/**
 * An observable flag that belongs to one view. Only components that call the getter re-render when it changes. The
 * getter and the setter themselves never change.
 */
export function useObservableFlag(initial: boolean) {
  const [flag] = useState(() => {
    const box = observable.box(initial);
    return {
      get: () => box.get(),
      set: (value: boolean) => runInAction(() => box.set(value)),
    };
  });
  return flag;
}
