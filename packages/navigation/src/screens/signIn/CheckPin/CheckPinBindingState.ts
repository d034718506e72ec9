import { FULFILLED, REJECTED, wrap } from "common";
import { ErrorRecognizerStatic, PinErrorKind, type Root } from "core";
import { action, actionBound, computed, makeObservable, observable, runInAction } from "mobx";
import {
  DELAY_FOR_VISIBLE_FULL_PIN,
  FULL_PIN_LENGTH,
  getLockoutText,
} from "../../../parts/PinScreen/pinLengthAndLockout";

/** Signs the user in with their PIN or biometrics. The sign-in client reports the result to the whole app. */
export class CheckPinBindingState {
  /** Whether the user is being asked for biometrics. */
  isBiometricsActive = false;
  /**
   * Whether to ask for biometrics as soon as the screen opens. `false` after a wrong PIN, because the user is typing.
   */
  readonly isBiometricsPromptAutomatic: boolean;
  private _pinCode = "";
  private _errorText?: string;
  private _canSignInWithBiometrics = false;
  private _verification?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly root: Pick<
      Root,
      | "authHelper"
      | "authState"
      | "biometricStateHelper"
      | "biometrics"
      | "flashMessage"
      | "haptics"
      | "localization"
      | "userPreferenceState"
    >,
  ) {
    this.isBiometricsPromptAutomatic = root.authState.latest?.status === FULFILLED;
    makeObservable<this, "_pinCode" | "_errorText" | "_canSignInWithBiometrics" | "_recallAttempt">(this, {
      _pinCode: observable,
      _errorText: observable,
      _canSignInWithBiometrics: observable,
      errorText: computed,
      setPinCode: actionBound,
      _recallAttempt: action,
    });
  }

  readonly getPinCode = (): string => this._pinCode;

  /**
   * Sends the PIN a moment after its last digit, so that the user sees the last dot. Until then, they can still change
   * the PIN.
   */
  setPinCode(pin: string): void {
    clearTimeout(this._verification);
    this._pinCode = pin;
    if (pin.length === FULL_PIN_LENGTH) {
      this._verification = setTimeout(() => this._verify(pin), DELAY_FOR_VISIBLE_FULL_PIN);
    }
  }

  /** What was wrong with the last attempt. The text disappears when the user types the first digit. */
  get errorText(): string | undefined {
    return this._pinCode === "" ? this._errorText : undefined;
  }

  /**
   * Whether the user can sign in with biometrics. Becomes `false` if an attempt shows that the phone has invalidated the
   * biometric keys.
   */
  get canSignInWithBiometrics(): boolean {
    return this._canSignInWithBiometrics && this.root.biometrics.localKeysExist;
  }

  /** Shows what was wrong with the user's last attempt, and checks whether they can use biometrics. */
  async refresh(): Promise<void> {
    this._recallAttempt();
    const canSignIn = await wrap(() => this.root.biometricStateHelper.canSignInWithBiometrics());
    runInAction(() => {
      this._canSignInWithBiometrics = canSignIn.success && canSignIn.right;
    });
  }

  readonly activateBiometrics = async (): Promise<void> => {
    if (this.isBiometricsActive) {
      return;
    }
    if (this.root.authState.latest?.status === REJECTED) {
      // After a wrong PIN, reset the sign-in instead of asking for biometrics here. The reset opens this screen again,
      // and the new screen asks for biometrics by itself.
      await this.root.authHelper.reset();
      return;
    }
    this.isBiometricsActive = true;
    // Ignore errors, because the user can still enter the PIN.
    await wrap(() => this.root.biometrics.signInByBiometric());
    this.isBiometricsActive = false;
  };

  readonly signOut = (): void => {
    void this.root.authHelper.signOut({ reason: "CheckPinBinding, onCancel" });
  };

  onUnmount(): void {
    clearTimeout(this._verification);
  }

  private _recallAttempt(): void {
    const { authHelper, authState, flashMessage, localization } = this.root;
    const { latest } = authState;
    const pinError =
      latest?.status === REJECTED ? ErrorRecognizerStatic.getPinError(latest.error) : undefined;
    if (pinError?.kind === PinErrorKind.PinInvalid) {
      this._errorText =
        getLockoutText(this.root, pinError) ?? localization.getTranslation("checkPinScreen.error");
    } else if (pinError) {
      flashMessage.showMessage({ title: "error.pinNotSet", variant: "danger", staysAfterSignOut: true });
      void authHelper.signOut({ reason: "Pin not set" });
    }
  }

  private async _verify(pin: string): Promise<void> {
    const signedIn = await this.root.authHelper.signInByPin(pin);
    if (!signedIn.success) {
      void this.root.haptics.notification("error");
    }
  }
}
