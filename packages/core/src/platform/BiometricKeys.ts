export interface BiometricPrompt {
  promptMessage: string;
  cancelButtonText: string;
}

/**
 * A key pair that stays on the device and can only be used with a fingerprint or face. Methods reject if the device
 * fails or the user cancels.
 */
export interface BiometricKeys {
  isSensorAvailable(): Promise<boolean>;
  /** Whether the user has set up a fingerprint or face. A device PIN alone isn't enough. */
  isEnrolled(): Promise<boolean>;
  /** `undefined` if there is no key pair. */
  getPublicKey(): Promise<string | undefined>;
  /** Creates a key pair, which replaces any earlier one. Returns the public key. */
  create(): Promise<string>;
  /** Asks for a fingerprint or face, and returns the signature. */
  sign(text: string, prompt: BiometricPrompt): Promise<string>;
  /** Only asks for a fingerprint or face, without using the keys. */
  confirm(prompt: BiometricPrompt): Promise<void>;
}
