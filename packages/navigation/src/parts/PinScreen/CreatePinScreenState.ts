import { action, actionBound, makeObservable, observable, observableRef } from "mobx";
import { DELAY_FOR_VISIBLE_FULL_PIN, FULL_PIN_LENGTH } from "./pinLengthAndLockout";
import type { CreatePinTexts } from "./pinTexts";

export interface CreatePinProps {
  screenTexts: CreatePinTexts;
  /** Called with the PIN when the user has entered it twice. */
  onSuccess: (pin: string) => unknown;
}

/** The state of a new PIN, which the user has to enter twice. If the two entries differ, the user has to start over. */
export class CreatePinScreenStateImpl {
  private _pin = "";
  /** The first entry, which the second one has to match. */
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

  /** Call this with every render, so that the latest `onSuccess` is used. */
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

  /**
   * Stores the typed PIN. After the last digit, waits for a moment before continuing, so that the user can see the last
   * dot and still correct the PIN.
   */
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
      // Keep the PIN. On success the parent closes the screen, and after a failure the user can retry by entering the
      // last digit again.
      this._props.onSuccess(this._pin);
      return;
    }
    this._errorShown = this.isConfirming;
    this._firstPin = this.isConfirming ? undefined : this._pin;
    this._pin = "";
  }
}
