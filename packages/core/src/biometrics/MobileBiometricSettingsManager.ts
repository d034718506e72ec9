import {
  BIOMETRICS_ERROR,
  type Either,
  type ErrorRepositoryImpl,
  error,
  getErrorMessage,
  success,
} from "common";
import type { AccountStoreService } from "../account";
import { type BiometricSettings, getBiometricSettingsFromAccount } from "../auth";
import type { MobileBiometricSettingsRpcHelperImpl } from "./MobileBiometricSettingsRpcHelper";
import type { MobileBiometricSettingsStoreService } from "./MobileBiometricSettingsStore";
import type { MobileBiometricsService } from "./MobileBiometricsService";

/** Turns biometrics on and off, for signing in and for confirming operations. */
export class MobileBiometricSettingsManagerImpl {
  constructor(
    private readonly root: {
      readonly accountStore: Pick<AccountStoreService, "account">;
      readonly biometricRpcHelper: MobileBiometricSettingsRpcHelperImpl;
      readonly biometricStore: Pick<MobileBiometricSettingsStoreService, "getSettings" | "setSettings">;
      readonly biometrics: Pick<MobileBiometricsService, "biometrics" | "createKeys" | "localKeysExist">;
      readonly errorRepository: ErrorRepositoryImpl;
    },
  ) {}

  /**
   * Whether signing in with biometrics is turned on. It's off without the device's biometric keys, regardless of the
   * server's settings.
   */
  hasSignInBiometrics(): boolean {
    const { biometricStore, biometrics } = this.root;
    return biometrics.localKeysExist && biometricStore.getSettings().hasSignInBiometrics;
  }

  hasTwoFaBiometrics(): boolean {
    const { biometricStore, biometrics } = this.root;
    return biometrics.localKeysExist && biometricStore.getSettings().hasTwoFaBiometrics;
  }

  addSignInBiometrics(pin: string): Promise<Either> {
    return this._add((key) => this.root.biometricRpcHelper.addSignInBiometrics(pin, key));
  }

  addTwoFaBiometrics(code: string): Promise<Either> {
    return this._add((key) => this.root.biometricRpcHelper.addTwoFaBiometrics(code, key));
  }

  async removeSignInBiometrics(): Promise<Either> {
    return this._applyAnswer(await this.root.biometricRpcHelper.removeSignInBiometrics());
  }

  async removeTwoFaBiometrics(): Promise<Either> {
    return this._applyAnswer(await this.root.biometricRpcHelper.removeTwoFaBiometrics());
  }

  private async _add(register: (publicKey: string) => Promise<Either<BiometricSettings>>): Promise<Either> {
    const { biometricRpcHelper, biometrics, errorRepository } = this.root;
    try {
      // Reuse existing keys, because creating new keys deletes the existing ones. If the server then rejected the new
      // keys, everything that the old keys are registered for would stop working.
      let publicKey = await biometrics.biometrics.getPublicKey();
      if (publicKey === undefined) {
        // The old key no longer exists on this device, so delete it from the server, too. Otherwise, the server might
        // accept the new key for all purposes of the old one, even those that the user hasn't turned on again.
        const removed = this._hasRegisteredKey()
          ? this._applyAnswer(await biometricRpcHelper.removeAllBiometrics())
          : success();
        if (!removed.success) {
          return removed;
        }
        publicKey = await biometrics.createKeys();
      }
      return this._applyAnswer(await register(publicKey));
    } catch (thrown) {
      return error(
        errorRepository.create({ kind: BIOMETRICS_ERROR, description: getErrorMessage(thrown), raw: thrown }),
      );
    }
  }

  /** Whether the server has a key of this user, for any purpose. */
  private _hasRegisteredKey(): boolean {
    const { accountStore, biometricStore } = this.root;
    const { account } = accountStore;
    return [biometricStore.getSettings(), account && getBiometricSettingsFromAccount(account)].some(
      (settings) => settings?.hasSignInBiometrics || settings?.hasTwoFaBiometrics,
    );
  }

  private _applyAnswer(answer: Either<BiometricSettings>): Either {
    if (!answer.success) {
      return answer;
    }
    this.root.biometricStore.setSettings(answer.right);
    return success();
  }
}
