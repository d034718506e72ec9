import { delayResolve } from "common";

const LONGEST_DOUBLE_PRESS = 500;

/** For lists whose chosen row leaves: the second press of a double one must not choose the row that moves up. */
export function waitOutDoublePress(): Promise<void> {
  return delayResolve(LONGEST_DOUBLE_PRESS);
}
