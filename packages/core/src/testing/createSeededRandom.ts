/** Creates pseudo-random numbers that are the same in every run. */
export function createSeededRandom(seed: number) {
  let state = seed;
  /** Returns a number from 0 up to, but not including, 1. */
  const next = () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
  const integer = (below: number) => Math.floor(next() * below);
  return { next, integer, pick: <T>(list: readonly T[]): T => list[integer(list.length)] as T };
}
