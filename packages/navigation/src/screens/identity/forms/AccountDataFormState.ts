import { action, makeObservable, observableRef } from "mobx";

/**
 * The state of a form for the user's personal data or address. It keeps what the user types, even if the saved data
 * changes in the meantime.
 */
export class AccountDataFormState<Value extends { [Name in keyof Value]?: string }> {
  private _saved?: Value = undefined;

  constructor(private _typed: Partial<Value> = {}) {
    makeObservable<this, "_saved" | "_typed">(this, {
      _saved: observableRef,
      _typed: observableRef,
      setInitialValue: action,
      type: action,
    });
  }

  get typed(): Partial<Value> {
    return this._typed;
  }

  get isChanged(): boolean {
    const names = Object.keys(this._typed) as (keyof Value)[];
    return names.some((name) => {
      const saved = this._saved?.[name] ?? "";
      return (this._typed[name] ?? saved) !== saved;
    });
  }

  setInitialValue(saved?: Value): void {
    this._saved = saved;
  }

  type(typed: Partial<Value>): void {
    this._typed = { ...this._typed, ...typed };
  }

  protected _getText(name: keyof Value): string {
    return this._typed[name] ?? this._saved?.[name] ?? "";
  }
}
