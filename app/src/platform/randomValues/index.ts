import { getRandomValues } from "expo-crypto";

// Libraries expect the random numbers of a browser, which the phone's engine lacks.
if (globalThis.crypto === undefined) {
  Object.defineProperty(globalThis, "crypto", { value: { getRandomValues } });
}

export function randomBytes(count: number): Uint8Array {
  return getRandomValues(new Uint8Array(count));
}
