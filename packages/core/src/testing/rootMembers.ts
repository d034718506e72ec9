import { type Disposer, isRecord } from "common";

/** For tests of the order in which a root builds and starts its members. */
export function isStartable(member: unknown): member is { subscribe(): Disposer | undefined } {
  return isRecord(member) && typeof member.subscribe === "function";
}

export function readNames(order: string): string[] {
  return order.trim().split(/\s+/);
}
