import { type Disposer, isRecord } from "common";

/**
 * For tests of the order in which a root starts its members: notes what is started from now on, and what still runs.
 * A dry run starts nothing in earnest.
 */
export function trackRootMembers(root: object, { isDryRun = false } = {}) {
  const started: string[] = [];
  const running = new Set<string>();
  // Backwards, so that a member with two names is known by its first, and counts once.
  const members = new Map(
    Object.entries(root)
      .reverse()
      .map(([name, member]) => [member, name]),
  );
  for (const [member, name] of members) {
    if (isStartable(member)) {
      const subscribe = isDryRun ? () => () => {} : member.subscribe.bind(member);
      member.subscribe = () => {
        started.push(name);
        const stop = subscribe();
        if (!stop) {
          return undefined;
        }
        running.add(name);
        return () => {
          running.delete(name);
          stop();
        };
      };
    }
  }
  return { started, running };
}

function isStartable(member: unknown): member is { subscribe(): Disposer | undefined } {
  return isRecord(member) && typeof member.subscribe === "function";
}

export function splitNames(order: string): string[] {
  return order.trim().split(/\s+/);
}
