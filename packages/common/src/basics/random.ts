/*
 * Gets random bytes from the device, and writes 16 of them as an id.
 */
import { device } from "./device";

export function randomBytes(count: number): Uint8Array {
  return device.randomBytes(count);
}

/** Returns 32 hexadecimal digits. */
export function randomId(): string {
  return Array.from(randomBytes(16), (byte) => byte.toString(16).padStart(2, "0")).join("");
}
