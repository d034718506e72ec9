import { computed } from "mobx";

/** Computes a value inside an observer, which then only re-runs when the result changes. */
export function expr<T>(f: () => T): T {
  return computed(f).get();
}

/** Resolves a parameter that accepts either a value or a getter. */
export function use<T>(source: T | (() => T)): T {
  return typeof source === "function" ? (source as () => T)() : source;
}

export function increment(): () => number {
  let count = 0;
  return () => {
    count += 1;
    return count;
  };
}

export function delayResolve(ms: number): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve, ms));
}

export function compact<T>(list: readonly (T | undefined | null)[]): T[] {
  return list.filter((item) => item !== undefined && item !== null);
}

/** Swaps keys and values. */
export function turnOut<K extends string, V extends PropertyKey>(
  table: Readonly<Record<K, V>>,
): Record<V, K> {
  return Object.fromEntries(Object.entries(table).map(([key, value]) => [value, key])) as Record<V, K>;
}

/** Splits a list into runs of neighbours for which the predicate returns the same result. */
export function divideBy<T>(list: readonly T[], predicate: (item: T) => boolean): T[][] {
  const runs: T[][] = [];
  let latestAnswer: boolean | undefined;
  for (const item of list) {
    const answer = predicate(item);
    const run = runs.at(-1);
    if (run && answer === latestAnswer) {
      run.push(item);
    } else {
      runs.push([item]);
    }
    latestAnswer = answer;
  }
  return runs;
}

export function getOptionalString(text?: string | null): string | undefined {
  return text || undefined;
}

export function isValidEmail(text: string): boolean {
  return /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(text);
}

/** Runs the first call immediately, and then drops all calls for `ms` milliseconds. */
export function throttleLeading<A extends unknown[]>(
  f: (...args: A) => void,
  ms: number,
): (...args: A) => void {
  let calledAt: number | undefined;
  return (...args) => {
    const elapsed = calledAt === undefined ? ms : Date.now() - calledAt;
    // Don't drop the call if the elapsed time is negative, which means that the clock was set back.
    if (elapsed >= ms || elapsed < 0) {
      calledAt = Date.now();
      f(...args);
    }
  };
}
