import { getRandomValues } from "expo-crypto";

// Libraries expect the browser's `crypto.getRandomValues`, which the phone's JavaScript engine lacks.
if (globalThis.crypto === undefined) {
  Object.defineProperty(globalThis, "crypto", { value: { getRandomValues } });
}

export function randomBytes(count: number): Uint8Array {
  return getRandomValues(new Uint8Array(count));
}
