import { action, actionBound, makeObservable, observable, observableRef } from "mobx";
import { DELAY_FOR_VISIBLE_FULL_PIN, FULL_PIN_LENGTH } from "./pin";
import type { CreatePinTexts } from "./pinTexts";

export interface CreatePinProps {
  screenTexts: CreatePinTexts;
  /** Gets the PIN once it was typed twice. */
  onSuccess: (pin: string) => unknown;
}

/** A new PIN, typed twice. When the second differs, the user starts over. */
export class CreatePinScreenStateImpl {
  private _pin = "";
  /** What the second has to be like. */
  private _firstPin?: string;
  private _errorShown = false;
  private _nextStep?: ReturnType<typeof setTimeout>;

  constructor(private _props: Pick<CreatePinProps, "onSuccess">) {
    makeObservable<this, "_pin" | "_firstPin" | "_errorShown" | "_goOn">(this, {
      _pin: observable,
      _firstPin: observableRef,
      _errorShown: observable,
      setPin: actionBound,
      _goOn: action,
    });
  }

  /** Called at every drawing, so that the latest `onSuccess` gets the PIN. */
  setProps(props: Pick<CreatePinProps, "onSuccess">): void {
    this._props = props;
  }

  get isConfirming(): boolean {
    return this._firstPin !== undefined;
  }

  get errorShown(): boolean {
    return this._errorShown;
  }

  readonly getPin = (): string => this._pin;

  /** A full PIN can still be changed as long as its last dot is new. */
  setPin(pin: string): void {
    clearTimeout(this._nextStep);
    this._pin = pin;
    this._errorShown = false;
    if (pin.length === FULL_PIN_LENGTH) {
      this._nextStep = setTimeout(() => this._goOn(), DELAY_FOR_VISIBLE_FULL_PIN);
    }
  }

  onUnmount(): void {
    clearTimeout(this._nextStep);
  }

  private _goOn(): void {
    if (this._pin === this._firstPin) {
      // Stays full: the screen leaves by itself, and after a failure the last digit can be typed again.
      this._props.onSuccess(this._pin);
      return;
    }
    this._errorShown = this.isConfirming;
    this._firstPin = this.isConfirming ? undefined : this._pin;
    this._pin = "";
  }
}
