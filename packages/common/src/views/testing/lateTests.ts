import { act } from "react";

const outermostAct = act(async () => {});
await outermostAct;

/** In this worker, which keeps this module for all of its files. */
let isAnyLate = false;

/**
 * A test that took too long leaves React within an `act` that never ends, where it draws nothing for any later one.
 * Waiting once more for the outermost leads it out: before each of them, since the late one may still go on.
 */
export async function startAfresh(signal: AbortSignal): Promise<void> {
  if (isAnyLate) {
    await outermostAct;
  }
  signal.addEventListener("abort", () => {
    isAnyLate = true;
  });
}
