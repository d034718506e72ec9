/**
 * Reads the system clock on each call, in epoch milliseconds.
 */
export class TimeImpl {
  now(): number {
    return Date.now();
  }
}
