import { ed25519 } from "@noble/curves/ed25519.js";
import { randomBytes } from "../basics";

export class CryptoImpl {
  // biome-ignore lint/complexity/noUselessConstructor: all services are created with the root.
  constructor(_root: unknown) {}

  getRandomBytes(count: number): Uint8Array {
    return randomBytes(count);
  }

  /** Returns false for malformed input. */
  verifyEd25519(signature: Uint8Array, message: Uint8Array, publicKey: Uint8Array): boolean {
    try {
      return ed25519.verify(signature, message, publicKey);
    } catch {
      return false;
    }
  }
}
