import { act } from "react";

const outermostAct = act(async () => {});
await outermostAct;

/** Whether any test in this worker has timed out. The worker loads this module only once for all of its test files. */
let hasTimedOut = false;

/**
 * A test that times out leaves React inside an `act` call that never ends. After that, React renders nothing in later
 * tests. Awaiting the outermost `act` again fixes this. Do it before every later test, because the test that timed out
 * may still be running.
 */
export async function recoverFromTestTimeout(signal: AbortSignal): Promise<void> {
  if (hasTimedOut) {
    await outermostAct;
  }
  signal.addEventListener("abort", () => {
    hasTimedOut = true;
  });
}
