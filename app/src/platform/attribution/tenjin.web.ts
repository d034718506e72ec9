export type { Tenjin } from "./tenjin";

/**
 * Always throws. `initializeTenjin` catches this, so the app still starts.
 */
export function loadTenjin(): never {
  throw new Error("Install attribution is only available on phones");
}
