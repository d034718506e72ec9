/**
 * Returns the lowest value, the highest value, and the position of each value between them: 0 for the lowest, 1 for the
 * highest. With fewer than two values, the lowest and the highest are `NaN`. If all values are equal, their positions
 * are `NaN`.
 */
export function normalize(
  values: readonly number[],
): [lowest: number, highest: number, fractions: readonly number[]] {
  if (values.length < 2) {
    return [Number.NaN, Number.NaN, values];
  }
  const lowest = values.reduce((a, b) => Math.min(a, b));
  const highest = values.reduce((a, b) => Math.max(a, b));
  const range = highest - lowest;
  return [lowest, highest, values.map((value) => (value - lowest) / range)];
}

/** Returns the SVG path of a smooth line through evenly spaced points, or "" if there are fewer than two. */
export function bezierPath(width: number, height: number, fractions: readonly number[]): string {
  if (fractions.length < 2) {
    return "";
  }
  const step = width === 0 ? 1 : width / (fractions.length - 1);
  const commands = fractions.map((fraction, index) => {
    const y = (1 - fraction) * height;
    if (index === 0) {
      return `M0 ${y}`;
    }
    const x = index * step;
    const previous = fractions[index - 1] ?? fraction;
    const next = fractions[index + 1];
    const slope = next === undefined ? (previous - fraction) / step : (previous - next) / (2 * step);
    const controlX = x - step / 2;
    return `S${controlX} ${slope * controlX + (y - slope * x)}, ${x} ${y}`;
  });
  return commands.join(" ");
}
