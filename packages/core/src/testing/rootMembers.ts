import { type Disposer, isRecord } from "common";

/** For tests of the order in which a root builds and starts its members. */
export function isStartable(member: unknown): member is { subscribe(): Disposer | undefined } {
  return isRecord(member) && typeof member.subscribe === "function";
}

/** Of a whole order, what is there already. */
export function pickExisting(order: string, existing: string[]): string[] {
  return order
    .trim()
    .split(/\s+/)
    .filter((name) => existing.includes(name));
}
