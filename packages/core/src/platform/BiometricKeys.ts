import type { Either } from "common";

export interface BiometricPrompt {
  promptMessage: string;
  cancelButtonText: string;
}

/** A key pair that the device keeps and uses only after a fingerprint or a face. */
export interface BiometricKeys {
  isSensorAvailable(): Promise<boolean>;
  /** The user has set up a fingerprint or a face; a device PIN alone does not count. */
  isEnrolled(): Promise<boolean>;
  exist(): Promise<boolean>;
  /** Replaces an earlier pair. Gives the public key. */
  create(): Promise<string>;
  sign(text: string, prompt: BiometricPrompt): Promise<Either<string>>;
  /** Asks for the fingerprint or the face alone. */
  confirm(prompt: BiometricPrompt): Promise<Either<boolean>>;
}
