/*
 * Registers this device's public key with the server, separately for signing in and for confirming
 * operations, and deletes such registrations. A method makes one JSON-RPC call and passes the
 * answer through `toSettings`, so the caller gets either the server's error or the settings after
 * the change. Nothing is saved here: `MobileBiometricSettingsManagerImpl` does that with the
 * result.
 */
import type { BiometricFlags, JsonRpcParams } from "api";
import { type Either, type JsonRpcCaller, success, type TimeImpl, toISODateString } from "common";
import { type BiometricSettings, fromBiometricSettingsDto } from "../auth";

/** Tells the server what this device's key can be used for. Every answer contains the resulting settings. */
export class MobileBiometricSettingsRpcHelperImpl {
  constructor(
    private readonly root: { readonly time: TimeImpl; readonly tovrinWalletJsonRpcClient: JsonRpcCaller },
  ) {}

  async addSignInBiometrics(pin: string, public_key: string): Promise<Either<BiometricSettings>> {
    return toSettings(
      await this.root.tovrinWalletJsonRpcClient.call("accounts.biometrics.sign_in.add", { pin, public_key }),
    );
  }

  async addTwoFaBiometrics(code_2fa: string, public_key: string): Promise<Either<BiometricSettings>> {
    const utc_2fa = toISODateString(this.root.time.now());
    return toSettings(
      await this.root.tovrinWalletJsonRpcClient.call("accounts.biometrics.2fa.add", {
        code_2fa,
        utc_2fa,
        public_key,
      }),
    );
  }

  removeSignInBiometrics(): Promise<Either<BiometricSettings>> {
    return this._remove(["sign_in"]);
  }

  removeTwoFaBiometrics(): Promise<Either<BiometricSettings>> {
    return this._remove(["2fa"]);
  }

  removeAllBiometrics(): Promise<Either<BiometricSettings>> {
    // Both purposes go into one call, so `_add` in the manager has a single answer to check before
    // it creates a new key.
    return this._remove(["sign_in", "2fa"]);
  }

  private async _remove(
    public_key_types: JsonRpcParams<"accounts.biometrics.delete">["public_key_types"],
  ): Promise<Either<BiometricSettings>> {
    return toSettings(
      await this.root.tovrinWalletJsonRpcClient.call("accounts.biometrics.delete", { public_key_types }),
    );
  }
}

function toSettings(answer: Either<BiometricFlags>): Either<BiometricSettings> {
  // An error is returned unchanged, so the manager leaves its stored settings alone.
  return answer.success ? success(fromBiometricSettingsDto(answer.right)) : answer;
}
