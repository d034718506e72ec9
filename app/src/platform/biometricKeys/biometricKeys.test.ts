/*
 * Checks which signing errors make `BiometricKeysImpl` delete its key. The simulated library fails
 * every signature with the error of the current case, and the public key that is left afterwards
 * shows whether the key was deleted.
 */
import { expect, it, vi } from "vitest";
import { BiometricKeysImpl } from "./index.ts";

// Only `isEnrolled` uses this module, and no case calls it.
vi.mock("expo-local-authentication", () => ({}));

/** Simulates a phone that fails to sign. `hasKeys` is false once the app has deleted its biometric key. */
const phone = vi.hoisted(() => ({ error: "", errorCode: "", hasKeys: true }));
vi.mock("@sbaiahmed1/react-native-biometrics", () => ({
  signWithOptions: async () => ({ success: false, ...phone }),
  getAllKeys: async () => ({ keys: phone.hasKeys ? [{ publicKey: "key" }] : [] }),
  deleteKeys: async () => {
    phone.hasKeys = false;
  },
}));

// The error code decides, not the message: both cases with `SIGNATURE_CREATION_FAILED` lose the
// key, while a cancelled or locked prompt keeps it.
it.each([
  ["Failed to verify signature: Key permanently invalidated", "SIGNATURE_CREATION_FAILED", undefined],
  ["Failed to verify signature: Keystore operation failed", "SIGNATURE_CREATION_FAILED", undefined],
  ["Authentication failed: Fingerprint operation cancelled by user.", "USER_CANCELED", "key"],
  ["Authentication failed: Too many attempts. Try again later.", "BIOMETRIC_LOCKOUT", "key"],
])(
  "deletes the biometric key only if an error shows that the key is unusable: %s",
  async (error, errorCode, left) => {
    // Restores the key, which an earlier case may have deleted.
    Object.assign(phone, { error, errorCode, hasKeys: true });
    const keys = new BiometricKeysImpl();
    await expect(keys.sign("text", { promptMessage: "Sign", cancelButtonText: "Cancel" })).rejects.toThrow(
      error,
    );
    expect(await keys.getPublicKey()).toBe(left);
  },
);
