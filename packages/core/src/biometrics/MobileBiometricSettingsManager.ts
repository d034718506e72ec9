import type { Id } from "api";
import {
  BIOMETRICS_ERROR,
  CANCELLATION_ERROR,
  type Either,
  type ErrorRepositoryImpl,
  error,
  getErrorMessage,
  success,
} from "common";
import type { AccountStoreService } from "../account";
import type { BiometricSettings } from "../auth";
import type { JsonKeyValueStoreImpl } from "../storage";
import type { MobileBiometricSettingsRpcHelperImpl } from "./MobileBiometricSettingsRpcHelper";
import type { MobileBiometricSettingsStoreService } from "./MobileBiometricSettingsStore";
import type { MobileBiometricsService } from "./MobileBiometricsService";

/** Holds the user who was the last to create the present keys or to switch them on. */
const KEY_OWNER = "biometricKeyOwner";

/** Switches biometrics on and off, for the sign-in and for confirmations. */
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

  /** Without its key a finger is good for nothing, whatever the server says. */
  hasSignInBiometrics(): boolean {
    const { biometricStore, biometrics } = this.root;
    return biometrics.localKeysExist && biometricStore.getSettings().hasSignInBiometrics;
  }

  hasTwoFaBiometrics(): boolean {
    const { biometricStore, biometrics } = this.root;
    return biometrics.localKeysExist && biometricStore.getSettings().hasTwoFaBiometrics;
  }

  /** `isStillWanted` is asked right before the server would be told: the user may have left by then. */
  addSignInBiometrics(pin: string, isStillWanted = () => true): Promise<Either> {
    return this._add((key) => this.root.biometricRpcHelper.addSignInBiometrics(pin, key), isStillWanted);
  }

  addTwoFaBiometrics(code: string, isStillWanted = () => true): Promise<Either> {
    return this._add((key) => this.root.biometricRpcHelper.addTwoFaBiometrics(code, key), isStillWanted);
  }

  async removeSignInBiometrics(): Promise<Either> {
    return this._adopt(await this.root.biometricRpcHelper.removeSignInBiometrics());
  }

  async removeTwoFaBiometrics(): Promise<Either> {
    return this._adopt(await this.root.biometricRpcHelper.removeTwoFaBiometrics());
  }

  private async _add(
    register: (publicKey: string) => Promise<Either<BiometricSettings>>,
    isStillWanted: () => boolean,
  ): Promise<Either> {
    const { accountStore, biometrics, errorRepository, jsonSecureKeyValueStore } = this.root;
    const user = accountStore.account?.id;
    try {
      // A new pair would end whatever the present one is registered for, also when the server then refuses.
      const present = await biometrics.biometrics.getPublicKey();
      const cleared = await this._clearEarlierKey(user, present !== undefined);
      if (!cleared.success) {
        return cleared;
      }
      const publicKey = present ?? (await biometrics.createKeys());
      if (!isStillWanted()) {
        return error({ kind: CANCELLATION_ERROR });
      }
      const added = this._adopt(await register(publicKey));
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
   * The server lets a key do all that an earlier one of the device did: a finger that was added since would confirm
   * payments. So it forgets that one first.
   */
  private async _clearEarlierKey(user: Id | undefined, hasKeys: boolean): Promise<Either> {
    const { biometricRpcHelper, jsonSecureKeyValueStore } = this.root;
    const owner = await jsonSecureKeyValueStore.get(KEY_OWNER);
    if (!owner.success) {
      return owner;
    }
    // Earlier versions kept none.
    if (hasKeys && (owner.right ?? user) === user) {
      return success();
    }
    const removed = this._adopt(await biometricRpcHelper.removeAllBiometrics());
    // Present keys stay their owner's until the server accepts them for this user.
    return removed.success && !hasKeys ? jsonSecureKeyValueStore.set(KEY_OWNER, user) : removed;
  }

  private _adopt(answer: Either<BiometricSettings>): Either {
    if (!answer.success) {
      return answer;
    }
    this.root.biometricStore.setSettings(answer.right);
    return success();
  }
}
