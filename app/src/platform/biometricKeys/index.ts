/*
 * Keeps one key pair in the phone's key storage and signs texts with it after a biometric prompt.
 * Failures of the library arrive as result objects, which `sign` and `confirm` turn into
 * rejections. After a failed signature, the key may be gone, so callers have to ask `getPublicKey`
 * again.
 */
import {
  authenticateWithOptions,
  BiometricStrength,
  createKeys,
  deleteKeys,
  getAllKeys,
  isSensorAvailable,
  signWithOptions,
} from "@sbaiahmed1/react-native-biometrics";
import type { BiometricKeys, BiometricPrompt } from "core";
import { getEnrolledLevelAsync, SecurityLevel } from "expo-local-authentication";

/**
 * All methods find the key by this name. With another name, the app would no longer find existing
 * keys.
 */
const KEY_ALIAS = "com.tovrinwallet.biometrics";

export class BiometricKeysImpl implements BiometricKeys {
  async isSensorAvailable(): Promise<boolean> {
    const { available, errorCode } = await isSensorAvailable();
    // A sensor without a registered fingerprint or face still counts as available. `isEnrolled`
    // tells the two cases apart.
    return available || errorCode === "BiometricErrorNoneEnrolled";
  }

  async isEnrolled(): Promise<boolean> {
    // The levels are ordered, so a phone that only has a PIN or passcode ranks below this one.
    return (await getEnrolledLevelAsync()) >= SecurityLevel.BIOMETRIC_WEAK;
  }

  async getPublicKey(): Promise<string | undefined> {
    return (await getAllKeys(KEY_ALIAS)).keys[0]?.publicKey;
  }

  async create(): Promise<string> {
    return (await createKeys(KEY_ALIAS, "ec256", BiometricStrength.Strong, false)).publicKey;
  }

  async sign(text: string, { promptMessage, cancelButtonText }: BiometricPrompt): Promise<string> {
    const { signature, error, errorCode } = await signWithOptions({
      keyAlias: KEY_ALIAS,
      data: text,
      promptTitle: promptMessage,
      promptSubtitle: "",
      cancelButtonText,
      disableDeviceFallback: true,
    });
    if (signature !== undefined) {
      return signature;
    }
    // Delete the key if it has become unusable. Otherwise, the app would keep using it instead of creating a new one.
    // Android invalidates the key when a fingerprint is added, and a system update may damage it.
    if (errorCode === "SIGNATURE_CREATION_FAILED") {
      // Wait for the deletion, so that the key is already gone when the caller receives the error.
      await deleteKeys(KEY_ALIAS);
    }
    throw new Error(error);
  }

  /**
   * Only shows the prompt. It neither uses the key nor deletes it on failure.
   */
  async confirm({ promptMessage, cancelButtonText }: BiometricPrompt): Promise<void> {
    const { success, error } = await authenticateWithOptions({
      title: promptMessage,
      subtitle: "",
      cancelLabel: cancelButtonText,
      disableDeviceFallback: true,
    });
    if (!success) {
      throw new Error(error);
    }
  }
}
