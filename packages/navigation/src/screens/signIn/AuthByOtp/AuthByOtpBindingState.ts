import type { TwoFaProviderKind } from "api";
import { FULFILLED, wrap } from "common";
import { MULTI_FACTOR, type Root } from "core";
import { makeObservable, observable, runInAction } from "mobx";

/**
 * Handles the second factor of a sign-in. It finds out which provider the user's codes come from, and whether
 * biometrics can replace them.
 */
export class AuthByOtpBindingState {
  private _showBiometricButton = false;
  private _twoFaProvider?: TwoFaProviderKind;

  constructor(
    private readonly root: Pick<
      Root,
      | "authHelper"
      | "authState"
      | "biometricStateHelper"
      | "biometrics"
      | "localization"
      | "twoFaSettingsState"
    >,
  ) {
    makeObservable<this, "_showBiometricButton" | "_twoFaProvider">(this, {
      _showBiometricButton: observable,
      _twoFaProvider: observable,
    });
  }

  get showBiometricButton(): boolean {
    return this._showBiometricButton && this.root.biometrics.localKeysExist;
  }

  get twoFaProvider(): TwoFaProviderKind | undefined {
    return this._twoFaProvider;
  }

  async refreshProvider(): Promise<void> {
    const { twoFaSettingsState } = this.root;
    void twoFaSettingsState.refresh();
    const provider = await twoFaSettingsState.getOptimisticTwoFaProvider();
    runInAction(() => {
      this._twoFaProvider = provider;
    });
  }

  /**
   * Lets the user confirm the sign-in with biometrics. Does nothing if biometrics aren't set up or the user cancels,
   * because they can still enter a code.
   */
  readonly passBiometrics = async (): Promise<void> => {
    const { authHelper, authState, biometricStateHelper, biometrics, localization } = this.root;
    const canPass = await wrap(() => biometricStateHelper.canPassTwoFaWithBiometrics());
    if (!canPass.success || !canPass.right) {
      return;
    }
    runInAction(() => {
      this._showBiometricButton = true;
    });
    const { latest } = authState;
    if (latest?.status !== FULFILLED || latest.result.kind !== MULTI_FACTOR) {
      return;
    }
    const signature = await biometrics.createSignature({
      promptMessage: localization.getTranslation("identity.verifyByBiometrics.promptMessage"),
      cancelButtonText: localization.getTranslation("enter2FaCode"),
      payload: latest.result.credentials.multiFactorToken,
    });
    if (signature.success) {
      await authHelper.signInByOtp({ signature: signature.right });
    }
  };
}
