import type { BiometricFlags } from "api";
import type { AccountState, BiometricPurpose, DeviceKey } from "../state";
import { isSignedByDevice } from "./signatures";

function findKey(account: AccountState, deviceId: string, use: BiometricPurpose): DeviceKey | undefined {
  return account.devices.find((device) => device.deviceId === deviceId && device.uses.includes(use));
}

export function getBiometricFlags(account: AccountState, deviceId: string): BiometricFlags {
  return {
    has_sign_in_biometrics: findKey(account, deviceId, "sign_in") !== undefined,
    has_2fa_biometrics: findKey(account, deviceId, "2fa") !== undefined,
  };
}

export function isBiometricSignatureValid(
  account: AccountState,
  deviceId: string,
  use: BiometricPurpose,
  signature: string,
  text: string,
): boolean {
  const key = findKey(account, deviceId, use);
  return key !== undefined && isSignedByDevice(key.publicKey, signature, text);
}

/**
 * Stops accepting the account's biometric keys for the given purposes, on one device or on all devices. Deletes keys
 * that have no purpose left, so that other accounts can use biometrics on the same device.
 */
export function turnOffBiometrics(
  account: AccountState,
  removed: readonly BiometricPurpose[],
  deviceId?: string,
): void {
  for (const device of account.devices) {
    if (deviceId === undefined || device.deviceId === deviceId) {
      device.uses = device.uses.filter((use) => !removed.includes(use));
    }
  }
  account.devices = account.devices.filter(({ uses }) => uses.length > 0);
}
