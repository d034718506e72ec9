import { act } from "react";

const outermost = act(async () => {});
await outermost;
let hasLateTest = false;

/**
 * A test that took too long goes on beside the next ones, and leaves React within an `act` that never ends. There it
 * draws nothing, for no test of this worker. Waiting once more for the outermost leads it out.
 */
export async function leaveActs(isLate = false): Promise<void> {
  hasLateTest ||= isLate;
  if (hasLateTest) {
    await outermost;
  }
}
