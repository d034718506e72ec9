import { REJECTED, wrap } from "common";
import { ErrorRecognizerStatic, PinErrorKind, type Root } from "core";
import { action, actionBound, computed, makeObservable, observable, runInAction } from "mobx";
import { DELAY_FOR_VISIBLE_FULL_PIN, FULL_PIN_LENGTH, getLockoutText } from "../../../parts/PinScreen/pin";

/** The PIN or the finger that opens the app again. What comes of it, the sign-in client tells the whole app. */
export class CheckPinBindingState {
  /** The user is being asked for his finger. */
  isBiometricsActive = false;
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

  /** A full PIN can still be changed as long as its last dot is new. */
  setPinCode(pin: string): void {
    clearTimeout(this._verification);
    this._pinCode = pin;
    if (pin.length === FULL_PIN_LENGTH) {
      this._verification = setTimeout(() => this._verify(pin), DELAY_FOR_VISIBLE_FULL_PIN);
    }
  }

  /** Gone with the first digit. */
  get errorText(): string | undefined {
    return this._pinCode === "" ? this._errorText : undefined;
  }

  /** No longer once a try has shown that the phone has ended the keys. */
  get canSignInWithBiometrics(): boolean {
    return this._canSignInWithBiometrics && this.root.biometrics.localKeysExist;
  }

  /** Says what was wrong with the attempt that the user comes from, and finds out whether his finger will do. */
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
    this.isBiometricsActive = true;
    // Rejects after a wrong PIN. The next right one helps.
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
