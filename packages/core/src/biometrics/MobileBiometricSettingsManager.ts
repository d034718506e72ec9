import type { OpaqueId } from "api";
import {
  BIOMETRICS_ERROR,
  CANCELLATION_ERROR,
  type Either,
  type ErrorRepositoryImpl,
  error,
  getErrorMessage,
  success,
  UNKNOWN_ERROR,
} from "common";
import type { AccountStoreService } from "../account";
import { type BiometricSettings, getBiometricSettingsFromAccount } from "../auth";
import type { JsonKeyValueStoreImpl } from "../storage";
import type { MobileBiometricSettingsRpcHelperImpl } from "./MobileBiometricSettingsRpcHelper";
import type { MobileBiometricSettingsStoreService } from "./MobileBiometricSettingsStore";
import type { MobileBiometricsService } from "./MobileBiometricsService";

/**
 * The storage key for the owner of the device's biometric keys. The owner is the user who last created the keys or
 * turned biometrics on with them.
 */
const KEY_OWNER = "biometricKeyOwner";

/** Turns biometrics on and off, for signing in and for confirming operations. */
export class MobileBiometricSettingsManagerImpl {
  constructor(
    private readonly root: {
      readonly accountStore: Pick<AccountStoreService, "account">;
      readonly biometricRpcHelper: MobileBiometricSettingsRpcHelperImpl;
      readonly biometricStore: Pick<MobileBiometricSettingsStoreService, "getSettings" | "setSettings">;
      readonly biometrics: Pick<MobileBiometricsService, "biometrics" | "createKeys" | "localKeysExist">;
      readonly errorRepository: ErrorRepositoryImpl;
      readonly jsonSecureKeyValueStore: Pick<JsonKeyValueStoreImpl, "get" | "set">;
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

  /**
   * Turns on biometrics for signing in. Calls `isStillWanted` right before it registers the key with the server, and
   * cancels if the result is `false`, because the user may have left the screen by then.
   */
  addSignInBiometrics(pin: string, isStillWanted = () => true): Promise<Either> {
    return this._add((key) => this.root.biometricRpcHelper.addSignInBiometrics(pin, key), isStillWanted);
  }

  addTwoFaBiometrics(code: string, isStillWanted = () => true): Promise<Either> {
    return this._add((key) => this.root.biometricRpcHelper.addTwoFaBiometrics(code, key), isStillWanted);
  }

  async removeSignInBiometrics(): Promise<Either> {
    return this._applyAnswer(await this.root.biometricRpcHelper.removeSignInBiometrics());
  }

  async removeTwoFaBiometrics(): Promise<Either> {
    return this._applyAnswer(await this.root.biometricRpcHelper.removeTwoFaBiometrics());
  }

  private async _add(
    register: (publicKey: string) => Promise<Either<BiometricSettings>>,
    isStillWanted: () => boolean,
  ): Promise<Either> {
    const { accountStore, biometrics, errorRepository, jsonSecureKeyValueStore } = this.root;
    const user = accountStore.account?.id;
    try {
      // Reuse existing keys, because creating new keys deletes the existing ones. If the server then rejected the new
      // keys, everything that the old keys are registered for would stop working.
      const present = await biometrics.biometrics.getPublicKey();
      const cleared = await this._clearEarlierKey(user, present !== undefined);
      if (!cleared.success) {
        return cleared;
      }
      const publicKey = present ?? (await biometrics.createKeys());
      if (!isStillWanted()) {
        return error({ kind: CANCELLATION_ERROR });
      }
      const added = this._applyAnswer(await register(publicKey));
      if (added.success) {
        await jsonSecureKeyValueStore.set(KEY_OWNER, user);
      }
      return added;
    } catch (thrown) {
      return error(
        errorRepository.create({ kind: BIOMETRICS_ERROR, description: getErrorMessage(thrown), raw: thrown }),
      );
    }
  }

  /**
   * Makes the server delete the device's earlier key, unless this user still uses it. Without this, the new key would
   * also work for everything that the earlier one was registered for. For example, someone who has added their
   * fingerprint to the phone could turn on biometrics for signing in, and then also confirm payments.
   */
  private async _clearEarlierKey(user: OpaqueId | undefined, hasKeys: boolean): Promise<Either> {
    const { biometricRpcHelper, jsonSecureKeyValueStore } = this.root;
    const owner = await jsonSecureKeyValueStore.get(KEY_OWNER);
    // A damaged record never becomes readable, so treat the keys as if they belonged to another user.
    if (!owner.success && owner.left.kind !== UNKNOWN_ERROR) {
      return owner;
    }
    // Earlier versions of the app didn't store the owner, so assume that the keys belong to the current user.
    if (hasKeys && owner.success && (owner.right ?? user) === user) {
      return success();
    }
    // Only ask the server to delete keys that it has, because it may otherwise report an error.
    const removed = this._hasRegisteredKey()
      ? this._applyAnswer(await biometricRpcHelper.removeAllBiometrics())
      : success();
    // Don't change the owner of existing keys until the server has accepted them for this user.
    return removed.success && !hasKeys ? jsonSecureKeyValueStore.set(KEY_OWNER, user) : removed;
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
