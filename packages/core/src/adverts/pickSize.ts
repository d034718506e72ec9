import { expr } from "common";

/**
 * The smallest picture that is sharp on the screen, else the largest there is. A single picture is taken
 * whatever its size is called. `factors` gives the pixel ratio up to which a size is sharp.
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
