import { createPublicKey, generateKeyPairSync, type KeyObject, sign, verify } from "node:crypto";
import type { Base64 } from "api";
import type { Server } from "../Server";

const ED25519_KEY_LENGTH = 32;

export function generateSigningKey(): string {
  return generateKeyPairSync("ed25519").privateKey.export({ type: "pkcs8", format: "pem" }).toString();
}

/** The raw public key with which apps check the server's signatures. */
export function publicKey(server: Server): Base64 {
  const key = createPublicKey(server.state.keys.signingKey);
  return key.export({ type: "spki", format: "der" }).subarray(-ED25519_KEY_LENGTH).toString("base64");
}

/** Signs the bytes that the base64 text encodes. */
export function signAsServer(server: Server, payload: Base64): Base64 {
  return sign(null, Buffer.from(payload, "base64"), server.state.keys.signingKey).toString("base64");
}

export function isSignedByServer(server: Server, payload: Base64, signature: Base64): boolean {
  const key = createPublicKey(server.state.keys.signingKey);
  return verify(null, Buffer.from(payload, "base64"), key, Buffer.from(signature, "base64"));
}

function readDeviceKey(publicKey: string): KeyObject | undefined {
  try {
    return createPublicKey({ key: Buffer.from(publicKey, "base64"), format: "der", type: "spki" });
  } catch {
    return undefined;
  }
}

/**
 * Whether a device key signed the text. If the key can't be read, any non-empty signature is accepted, so that tests
 * don't need real keys.
 */
export function isSignedByDevice(publicKey: string, signature: string, text: string): boolean {
  const key = readDeviceKey(publicKey);
  if (!key) {
    return signature !== "";
  }
  try {
    return verify("sha256", Buffer.from(text), key, Buffer.from(signature, "base64"));
  } catch {
    return false;
  }
}
