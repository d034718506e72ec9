import type { Haptics } from "core";

/** There is no haptic feedback in a browser. */
export class HapticsImpl implements Haptics {
  async impact(): Promise<void> {}
  async notification(): Promise<void> {}
}
