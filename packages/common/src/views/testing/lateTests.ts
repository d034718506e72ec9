import { act } from "react";

const outermostAct = act(async () => {});
await outermostAct;

/** In this worker, which keeps this module for all of its files. */
let isAnyLate = false;

/**
 * A test that takes too long leaves React within an `act` that never ends, and React draws nothing for later tests. To await
 * the outermost `act` again leads it out. That comes before each later test, since the late one may still go on.
 */
export async function startAfresh(signal: AbortSignal): Promise<void> {
  if (isAnyLate) {
    await outermostAct;
  }
  signal.addEventListener("abort", () => {
    isAnyLate = true;
  });
}
