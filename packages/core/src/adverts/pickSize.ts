import { expr } from "common";

/**
 * Returns the smallest size that is sharp on the screen, or else the largest one. If there is only one size, it's used
 * regardless of its name. `factors` maps each size to the highest pixel ratio at which it's sharp.
 */
export function pickSize<S extends string>(
  getPixelRatio: () => number,
  availableSizes: readonly S[],
  factors: ReadonlyMap<string, number>,
): S | undefined {
  if (availableSizes.length === 1) {
    return availableSizes[0];
  }
  const getFactor = (size: S) => factors.get(size) ?? 0;
  const smallestFirst = availableSizes
    .filter((size) => factors.has(size))
    .sort((a, b) => getFactor(a) - getFactor(b));
  return expr(() => smallestFirst.find((size) => getFactor(size) >= getPixelRatio()) ?? smallestFirst.at(-1));
}
