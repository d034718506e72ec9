import { compareStructural, observable } from "mobx";
import { StaleAnswerFilter } from "../basics";

/** The latest version of a value from the server. */
export class ServerValue<T> {
  private readonly _value = observable.box<T | undefined>(undefined, { deep: false });
  private readonly _loads = new StaleAnswerFilter();

  get current(): T | undefined {
    return this._value.get();
  }

  /**
   * Call this when a load starts, and pass the result of the load to the returned function. If loads overlap, the one
   * that started last wins.
   */
  startLoad(): (value: T) => void {
    const accept = this._loads.start();
    return (value) => {
      if (accept() && !compareStructural(this._value.get(), value)) {
        this._value.set(value);
      }
    };
  }

  /** Clears the value, and ignores the results of all loads in progress. */
  reset(): void {
    this._loads.ignorePending();
    this._value.set(undefined);
  }
}

/** Values by key. Each one can be observed on its own. */
export class ServerValueMap<T> {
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
