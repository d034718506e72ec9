/*
 * Manages the key that a device registers for signing in, for the second factor or for both. Each
 * of the two methods that add a use first asks for its own proof, a PIN or a one-time code, then
 * checks that no other account has the device, and then hands over to `addUse`. Changes are
 * announced as a change of the account's settings, and the answer has the flags of the current
 * device.
 */
import type { BiometricFlags } from "api";
import * as v from "valibot";
import { ApiError } from "../domain/ApiError";
import { getBiometricFlags, turnOffBiometrics } from "../domain/biometrics";
import { sendAccountInfo } from "../domain/events";
import { createPayloadToSign, requireCorrectCode } from "../domain/twoFaProofs";
import type { BiometricPurpose } from "../state";
import type { Call, Methods } from "./Method";
import { getProtectedAction } from "./methodAccess";
import { requireCorrectPin } from "./pin";
import { nonEmptyText, text } from "./schemas";

function requireFreeDevice({ server, account, session }: Call): void {
  // A device can be registered with only one account. The user's own account is skipped, or adding
  // a second use on the same device would fail.
  for (const other of server.state.accounts.values()) {
    if (other !== account && other.devices.some(({ deviceId }) => deviceId === session.deviceId)) {
      throw new ApiError("BiometryAlreadySet");
    }
  }
}

/**
 * Registers the device's key for signing in or as a second factor. Each device has only one key, so a new key also
 * takes over the purposes of the old one.
 */
function addUse(
  { server, account, session }: Call,
  publicKey: string,
  use: BiometricPurpose,
): BiometricFlags {
  const { deviceId } = session;
  const earlier = account.devices.find((device) => device.deviceId === deviceId);
  // If the device already has "sign_in" and adds "2fa", the new entry has both. The `Set` keeps a
  // repeated use from being listed twice.
  const uses = [...new Set([...(earlier?.uses ?? []), use])];
  account.devices = [
    ...account.devices.filter((device) => device !== earlier),
    { deviceId, publicKey, uses },
  ];
  sendAccountInfo(server, account, ["settings"]);
  return getBiometricFlags(account, deviceId);
}

export const biometricsMethods: Methods<
  | "accounts.biometrics.sign_in.add"
  | "accounts.biometrics.2fa.add"
  | "accounts.biometrics.delete"
  | "accounts.biometry.get_action_payload"
> = {
  "accounts.biometrics.sign_in.add": {
    params: v.object({ pin: text, public_key: nonEmptyText }),
    handle(call, { pin, public_key }) {
      // The PIN comes first, so a wrong one is reported even if the device belongs to another
      // account.
      requireCorrectPin(call.server, call.account, pin);
      requireFreeDevice(call);
      return addUse(call, public_key, "sign_in");
    },
  },

  "accounts.biometrics.2fa.add": {
    params: v.object({ code_2fa: text, utc_2fa: text, public_key: nonEmptyText }),
    handle(call, { code_2fa, utc_2fa, public_key }) {
      const { secret } = call.account.twoFa;
      // Without a secret there is nothing to check the code against, so the second factor must be
      // set up before a key can serve as one.
      if (secret === null) {
        throw new ApiError("TwoFaRequired");
      }
      requireCorrectCode(call.server, call.account, secret, code_2fa, utc_2fa);
      requireFreeDevice(call);
      return addUse(call, public_key, "2fa");
    },
  },

  "accounts.biometrics.delete": {
    params: v.object({ public_key_types: v.array(v.picklist(["sign_in", "2fa"])) }),
    handle({ server, account, session }, { public_key_types }) {
      turnOffBiometrics(account, public_key_types, session.deviceId);
      sendAccountInfo(server, account, ["settings"]);
      // Read after the change, so the answer shows the uses that are left.
      return getBiometricFlags(account, session.deviceId);
    },
  },

  "accounts.biometry.get_action_payload": {
    params: v.object({ action: text }),
    handle({ server, account }, { action }) {
      // Only protected actions are confirmed with a signature, so for others no payload is
      // created.
      if (!getProtectedAction(action)) {
        throw new ApiError("InvalidParams", `${action} doesn't need a confirmation`);
      }
      return createPayloadToSign(server, account, action);
    },
  },
};
