import {
  BIOMETRICS_ERROR,
  type Either,
  type ErrorRepositoryImpl,
  error,
  getErrorMessage,
  success,
} from "common";
import type { BiometricSettings } from "../auth";
import type { MobileBiometricSettingsRpcHelperImpl } from "./MobileBiometricSettingsRpcHelper";
import type { MobileBiometricSettingsStoreService } from "./MobileBiometricSettingsStore";
import type { MobileBiometricsService } from "./MobileBiometricsService";

/** Switches biometrics on and off, for the sign-in and for confirmations. */
export class MobileBiometricSettingsManagerImpl {
  constructor(
    private readonly root: {
      readonly biometricRpcHelper: MobileBiometricSettingsRpcHelperImpl;
      readonly biometricStore: Pick<MobileBiometricSettingsStoreService, "getSettings" | "setSettings">;
      readonly biometrics: Pick<MobileBiometricsService, "biometrics" | "createKeys">;
      readonly errorRepository: ErrorRepositoryImpl;
    },
  ) {}

  hasSignInBiometrics(): boolean {
    return this.root.biometricStore.getSettings().hasSignInBiometrics;
  }

  hasTwoFaBiometrics(): boolean {
    return this.root.biometricStore.getSettings().hasTwoFaBiometrics;
  }

  addSignInBiometrics(pin: string): Promise<Either> {
    return this._add((publicKey) => this.root.biometricRpcHelper.addSignInBiometrics(pin, publicKey));
  }

  addTwoFaBiometrics(code: string): Promise<Either> {
    return this._add((publicKey) => this.root.biometricRpcHelper.addTwoFaBiometrics(code, publicKey));
  }

  async removeSignInBiometrics(): Promise<Either> {
    return this._adopt(await this.root.biometricRpcHelper.removeSignInBiometrics());
  }

  async removeTwoFaBiometrics(): Promise<Either> {
    return this._adopt(await this.root.biometricRpcHelper.removeTwoFaBiometrics());
  }

  private async _add(register: (publicKey: string) => Promise<Either<BiometricSettings>>): Promise<Either> {
    const { biometricRpcHelper, biometrics, errorRepository } = this.root;
    let publicKey: string | undefined;
    try {
      // A new pair would end whatever the present one is registered for, also when the server then refuses.
      publicKey = await biometrics.biometrics.getPublicKey();
      if (publicKey === undefined) {
        // The server would let the new one do all that an earlier one did: a finger added since would confirm payments.
        const removed = this._adopt(await biometricRpcHelper.removeAllBiometrics());
        if (!removed.success) {
          return removed;
        }
        publicKey = await biometrics.createKeys();
      }
    } catch (thrown) {
      return error(
        errorRepository.create({ kind: BIOMETRICS_ERROR, description: getErrorMessage(thrown), raw: thrown }),
      );
    }
    return this._adopt(await register(publicKey));
  }

  private _adopt(answer: Either<BiometricSettings>): Either {
    if (!answer.success) {
      return answer;
    }
    this.root.biometricStore.setSettings(answer.right);
    return success();
  }
}
