import { type Disposer, isRecord } from "common";

/**
 * Records the order in which a root starts its members, and which of them are still running. A dry run doesn't actually
 * start them.
 */
export function trackStartedServices(root: object, { isDryRun = false } = {}) {
  const started: string[] = [];
  const running = new Set<string>();
  // Reverse the members, so that a member with two names is only listed once, under its first name.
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

export function splitNameList(order: string): string[] {
  return order.trim().split(/\s+/);
}
