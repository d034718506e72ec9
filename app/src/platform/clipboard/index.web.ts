/*
 * Uses the browser's clipboard. Writing resolves to `true` once the browser has finished.
 */
import type { Device } from "common";

export const clipboard: Device["clipboard"] = {
  read: () => navigator.clipboard.readText(),
  async write(text) {
    await navigator.clipboard.writeText(text);
    return true;
  },
};
