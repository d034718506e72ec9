export interface BiometricPrompt {
  promptMessage: string;
  cancelButtonText: string;
}

/**
 * A key pair that the device keeps and uses only after a fingerprint or a face. Every operation rejects when the
 * device or its user refuses.
 */
export interface BiometricKeys {
  isSensorAvailable(): Promise<boolean>;
  /** The user has set up a fingerprint or a face; a device PIN alone does not count. */
  isEnrolled(): Promise<boolean>;
  /** Nothing while there is no pair. */
  getPublicKey(): Promise<string | undefined>;
  /** Replaces an earlier pair. Gives the public key. */
  create(): Promise<string>;
  /** Gives the signature. */
  sign(text: string, prompt: BiometricPrompt): Promise<string>;
  /** Asks for the fingerprint or the face alone. */
  confirm(prompt: BiometricPrompt): Promise<void>;
}
