import type { IsoTime } from "api";
import type { Server } from "../Server";
import type { AccountState } from "../state";

type PinCheck = "right" | "not_set" | { nextAttempt: IsoTime | null };

/** Wrong attempts are counted across all devices. While the PIN is locked, even the right one is rejected. */
export function checkPin(server: Server, { pin }: AccountState, attempt: string): PinCheck {
  if (pin.value === null) {
    return "not_set";
  }
  const now = server.time.now();
  if (now >= pin.lockedUntil) {
    if (attempt === pin.value) {
      pin.wrongAttempts = 0;
      return "right";
    }
    pin.wrongAttempts += 1;
    if (pin.wrongAttempts >= server.numbers.pinAttempts) {
      pin.lockedUntil = now + server.numbers.pinLock;
    }
  }
  return { nextAttempt: now < pin.lockedUntil ? new Date(pin.lockedUntil).toISOString() : null };
}
