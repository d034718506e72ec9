import { compareStructural, observable } from "mobx";
import { AnswerOrder } from "../basics";

/** One thing as the server described it last. */
export class ServerValue<T> {
  private readonly _value = observable.box<T | undefined>(undefined, { deep: false });
  private readonly _loads = new AnswerOrder();

  get current(): T | undefined {
    return this._value.get();
  }

  /** Called when a load starts. Of several loads the one started last stays, whichever ends last. */
  startLoad(): (value: T) => void {
    const isNewest = this._loads.start();
    return (value) => {
      if (isNewest() && !compareStructural(this._value.get(), value)) {
        this._value.set(value);
      }
    };
  }

  /** What is still being loaded comes too late. */
  reset(): void {
    this._loads.ignorePending();
    this._value.set(undefined);
  }
}

/** Values of one sort by key. Who observes one of them hears nothing of the others. */
export class ServerValues<T> {
  private readonly _values = new Map<string, ServerValue<T>>();

  at(key: string): ServerValue<T> {
    let value = this._values.get(key);
    if (!value) {
      value = new ServerValue();
      this._values.set(key, value);
    }
    return value;
  }

  reset(): void {
    for (const value of this._values.values()) {
      value.reset();
    }
  }
}
