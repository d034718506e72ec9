import type { BiometricKeys, BiometricPrompt } from "core";
import { showDialog } from "../browser/showDialog";

/** A pair of this form can be put there beforehand: both in base64, SPKI and PKCS #8. */
interface StoredKeys {
  publicKey: string;
  privateKey: string;
}

const KEYS = "secret.biometricKeys";
/**
 * What this key of the local storage says is done without asking: "finger" confirms every prompt, "cancel" refuses
 * it; "no finger" and "no sensor" make a phone that can't ask.
 */
const ANSWER = "secret.biometricAnswer";

const ALGORITHM = { name: "RSASSA-PKCS1-v1_5", hash: "SHA-256" };

/** Real keys, used after a dialog in place of a fingerprint. */
export class BiometricKeysImpl implements BiometricKeys {
  async isSensorAvailable(): Promise<boolean> {
    // Browsers sign only for pages of this computer and for encrypted ones.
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
        (await showDialog(promptMessage, "This browser stands in for a phone.", [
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
