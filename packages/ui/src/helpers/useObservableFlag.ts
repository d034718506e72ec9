import { observable, runInAction } from "mobx";
import { useState } from "react";

/** A flag of one view, which only those redraw for who call the getter. Getter and setter never change. */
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
