import type { Haptics } from "core";

/** A browser has nothing that could be felt. */
export class HapticsImpl implements Haptics {
  async impact(): Promise<void> {}
  async notification(): Promise<void> {}
}
