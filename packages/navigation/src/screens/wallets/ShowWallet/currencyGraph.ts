import type { RatePoint } from "api";
import { fromISODateString } from "common";

export const CHART_HEIGHT = 110;

interface Point {
  x: number;
  y: number;
}

/** A history of rates as a curve. `points` are positions in the view, and the curve is horizontal at each of them. */
export interface CurrencyGraphData {
  points: readonly Point[];
  minRate: number;
  maxRate: number;
  fromDate: number;
  toDate: number;
}

/** Converts a history of rates to a curve of the given width. Returns `undefined` if there are no rates. */
export function toCurrencyGraphData(
  history: readonly RatePoint[] | undefined,
  width: number,
): CurrencyGraphData | undefined {
  const pairs = history?.map(({ rate, timestamp }) => ({
    rate: Number(rate),
    time: fromISODateString(timestamp),
  }));
  if (!pairs?.length) {
    return undefined;
  }
  const [rates, times] = [pairs.map(({ rate }) => rate), pairs.map(({ time }) => time)];
  const [minRate, maxRate] = [Math.min(...rates), Math.max(...rates)];
  const [fromDate, toDate] = [Math.min(...times), Math.max(...times)];
  const points = pairs.map(({ rate, time }) => ({
    x: scale(time, fromDate, toDate) * width,
    y: (1 - scale(rate, minRate, maxRate)) * CHART_HEIGHT,
  }));
  return { points, minRate, maxRate, fromDate, toDate };
}

/** Returns the commands of an SVG path that draws the curve. */
export function toSvgPath({ points }: CurrencyGraphData): string {
  return points
    .map(({ x, y }, index) => {
      const before = points[index - 1];
      if (!before) {
        return `M ${x} ${y}`;
      }
      const middle = (before.x + x) / 2;
      return `C ${middle} ${before.y} ${middle} ${y} ${x} ${y}`;
    })
    .join(" ");
}

/** Returns the rate and the time that the curve shows at a horizontal position. */
export function getRateAndTimeAt(
  graph: CurrencyGraphData,
  x: number,
  width: number,
): { rate: number; time: number } {
  const share = getGraphY(graph.points, x) / CHART_HEIGHT;
  return {
    rate: graph.maxRate - share * (graph.maxRate - graph.minRate),
    time: graph.fromDate + (x / width) * (graph.toDate - graph.fromDate),
  };
}

/** Returns the vertical position of the curve at the horizontal position `x`. Animations can call this, too. */
export function getGraphY(points: readonly Point[], x: number): number {
  "worklet";
  const index = points.findIndex((point, position) => position > 0 && point.x >= x);
  const [start, end] = [points[index - 1], points[index]];
  if (!start || !end) {
    return points.at(-1)?.y ?? 0;
  }
  const share = end.x > start.x ? Math.max((x - start.x) / (end.x - start.x), 0) : 1;
  // Between two points, the curve follows x = 1.5t - 1.5t² + t³ and y = 3t² - 2t³, where x, y and t go from 0 to 1.
  // Find the `t` for which x is `share`.
  let [low, high] = [0, 1];
  for (let step = 0; step < 20; step += 1) {
    const t = (low + high) / 2;
    if (1.5 * t - 1.5 * t ** 2 + t ** 3 < share) {
      low = t;
    } else {
      high = t;
    }
  }
  return start.y + (end.y - start.y) * (3 * low ** 2 - 2 * low ** 3);
}

/**
 * Returns where `value` lies between `from` and `to`, as a number from 0 to 1. If `from` and `to` are equal, returns
 * 0.5.
 */
function scale(value: number, from: number, to: number): number {
  return to > from ? (value - from) / (to - from) : 0.5;
}
