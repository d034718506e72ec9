import { generateKeyPairSync, type KeyObject, sign } from "node:crypto";
import type { BiometricKeys, BiometricPrompt } from "../platform";

/** Simulates the biometric keys of a phone. The signatures are real, because the sandbox checks them. */
export class TestBiometricKeys implements BiometricKeys {
  hasSensor = true;
  hasFingerprint = true;
  /**
   * Set this to `false` to simulate a phone whose face recognition is good enough for unlocking, but not for creating
   * keys.
   */
  canMakeKeys = true;
  /** How the user responds to a prompt. */
  answer: "finger" | "cancel" = "finger";
  /** The messages of all prompts so far. */
  readonly prompts: string[] = [];
  private _isInvalidated = false;
  private _keys?: { publicKey: KeyObject; privateKey: KeyObject };

  async isSensorAvailable(): Promise<boolean> {
    return this.hasSensor;
  }

  async isEnrolled(): Promise<boolean> {
    return this.hasFingerprint;
  }

  async getPublicKey(): Promise<string | undefined> {
    return this._keys?.publicKey.export({ type: "spki", format: "der" }).toString("base64");
  }

  async create(): Promise<string> {
    if (!this.canMakeKeys) {
      throw new Error("At least one biometric must be enrolled");
    }
    this._isInvalidated = false;
    this._keys = generateKeyPairSync("ec", { namedCurve: "P-256" });
    return this._keys.publicKey.export({ type: "spki", format: "der" }).toString("base64");
  }

  /**
   * Adds another fingerprint in the phone's settings. This invalidates the keys, but the app doesn't notice until it
   * uses them.
   */
  addFinger(): void {
    this._isInvalidated = true;
  }

  async sign(text: string, prompt: BiometricPrompt): Promise<string> {
    if (this._isInvalidated) {
      this._keys = undefined;
    }
    if (!this._keys) {
      throw new Error("Key not found");
    }
    await this.confirm(prompt);
    return sign("sha256", Buffer.from(text), this._keys.privateKey).toString("base64");
  }

  async confirm({ promptMessage }: BiometricPrompt): Promise<void> {
    this.prompts.push(promptMessage);
    if (this.answer === "cancel") {
      throw new Error("Cancelled by the user");
    }
  }
}
