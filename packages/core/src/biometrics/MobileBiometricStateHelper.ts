/*
 * Combines what the phone can do at the moment with what the user has turned on. Both `can...`
 * methods first ask `biometricSigningAvailable` about the sensor, the enrolment and the local
 * keys, and read the setting for their purpose only if that succeeds.
 */
import type { MobileBiometricSettingsManagerImpl } from "./MobileBiometricSettingsManager";
import type { MobileBiometricsService } from "./MobileBiometricsService";

/** Checks whether the user can use biometrics right now. The methods reject if the device reports an error. */
export class MobileBiometricStateHelperImpl {
  constructor(
    private readonly root: {
      readonly biometricSettingsManager: Pick<
        MobileBiometricSettingsManagerImpl,
        "hasSignInBiometrics" | "hasTwoFaBiometrics"
      >;
      readonly biometrics: Pick<
        MobileBiometricsService,
        "isEnrolled" | "isSensorAvailable" | "localKeysExist"
      >;
    },
  ) {}

  async biometricSigningAvailable(): Promise<boolean> {
    const { biometrics } = this.root;
    const [isAvailable, isEnrolled] = await Promise.all([
      biometrics.isSensorAvailable(),
      biometrics.isEnrolled(),
    ]);
    // Read after both device answers have arrived, so that keys found or lost in the meantime are
    // taken into account.
    return isAvailable && isEnrolled && biometrics.localKeysExist;
  }

  async canSignInWithBiometrics(): Promise<boolean> {
    return (
      (await this.biometricSigningAvailable()) && this.root.biometricSettingsManager.hasSignInBiometrics()
    );
  }

  async canPassTwoFaWithBiometrics(): Promise<boolean> {
    return (
      (await this.biometricSigningAvailable()) && this.root.biometricSettingsManager.hasTwoFaBiometrics()
    );
  }
}
