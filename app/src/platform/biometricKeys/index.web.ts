import type { BiometricKeys, BiometricPrompt } from "core";
import { showDialog } from "../browser/showDialog";

/**
 * Tests can store a key pair in this form in advance. Both keys are encoded as base64, in the formats SPKI and PKCS #8.
 */
interface StoredKeys {
  publicKey: string;
  privateKey: string;
}

const KEYS = "secret.biometricKeys";
/**
 * The local storage key for an automatic answer to all biometric prompts. "finger" confirms them, and "cancel" rejects
 * them. "no finger" and "no sensor" simulate a phone that has no registered fingerprint or no sensor.
 */
const ANSWER = "secret.biometricAnswer";

const ALGORITHM = { name: "RSASSA-PKCS1-v1_5", hash: "SHA-256" };

/** Signs with real keys, but shows a dialog instead of asking for a fingerprint. */
export class BiometricKeysImpl implements BiometricKeys {
  async isSensorAvailable(): Promise<boolean> {
    // Browsers only support signatures on pages that were loaded over https or from this computer.
    return isSecureContext && localStorage.getItem(ANSWER) !== "no sensor";
  }

  async isEnrolled(): Promise<boolean> {
    return (await this.isSensorAvailable()) && localStorage.getItem(ANSWER) !== "no finger";
  }

  async getPublicKey(): Promise<string | undefined> {
    return readKeys()?.publicKey;
  }

  async create(): Promise<string> {
    const { publicKey, privateKey } = await crypto.subtle.generateKey(
      { ...ALGORITHM, modulusLength: 2048, publicExponent: new Uint8Array([1, 0, 1]) },
      true,
      ["sign"],
    );
    const keys: StoredKeys = {
      publicKey: toBase64(await crypto.subtle.exportKey("spki", publicKey)),
      privateKey: toBase64(await crypto.subtle.exportKey("pkcs8", privateKey)),
    };
    localStorage.setItem(KEYS, JSON.stringify(keys));
    return keys.publicKey;
  }

  async sign(text: string, prompt: BiometricPrompt): Promise<string> {
    const keys = readKeys();
    if (!keys) {
      throw new Error("Key not found");
    }
    await this.confirm(prompt);
    const bytes = Uint8Array.from(atob(keys.privateKey), (character) => character.charCodeAt(0));
    const key = await crypto.subtle.importKey("pkcs8", bytes, ALGORITHM, false, ["sign"]);
    return toBase64(await crypto.subtle.sign(ALGORITHM, key, new TextEncoder().encode(text)));
  }

  async confirm({ promptMessage, cancelButtonText }: BiometricPrompt): Promise<void> {
    const answer = localStorage.getItem(ANSWER);
    const isConfirmed =
      answer === "finger" ||
      (answer === null &&
        (await showDialog(promptMessage, "This browser simulates a phone.", [
          "Touch the sensor",
          cancelButtonText,
        ])) === 0);
    if (!isConfirmed) {
      throw new Error("Cancelled by the user");
    }
  }
}

function readKeys(): StoredKeys | undefined {
  return JSON.parse(localStorage.getItem(KEYS) ?? "null") ?? undefined;
}

function toBase64(bytes: ArrayBuffer): string {
  return btoa(String.fromCharCode(...new Uint8Array(bytes)));
}
