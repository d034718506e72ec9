import { actionBound, computed, makeObservable, observable } from "mobx";

/** Digits of a one-time code. */
export const CODE_LENGTH = 6;

/** The one-time code that is being typed. */
export class OneTimeCodeState {
  private _code = "";

  constructor() {
    makeObservable<this, "_code">(this, {
      _code: observable,
      completeCode: computed,
      type: actionBound,
      clear: actionBound,
    });
  }

  readonly getCode = (): string => this._code;

  /** What can be submitted. */
  get completeCode(): string | undefined {
    return this._code.length === CODE_LENGTH ? this._code : undefined;
  }

  /** Text that holds anything but digits changes nothing. Tells whether it was taken. */
  type(text: string): boolean {
    const isTaken = /^\d*$/.test(text);
    if (isTaken) {
      this._code = text;
    }
    return isTaken;
  }

  clear(): void {
    this._code = "";
  }
}
