import { actionBound, computed, makeObservable, observable } from "mobx";

export const CODE_LENGTH = 6;

/** The one-time code that the user is typing. */
export class OtpInputState {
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

  /** `undefined` until the user has entered all digits. */
  get completeCode(): string | undefined {
    return this._code.length === CODE_LENGTH ? this._code : undefined;
  }

  /** Replaces the code with `text` if all characters are digits. Returns whether the text was accepted. */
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
