import { expr } from "common";
import { useRoot } from "core";
import { useIsDimensions } from "ui";

/** Returns the height of the window divided by its width. */
export function getHeightWidthRatio({ width, height }: { width: number; height: number }): number {
  return Math.round((height / width) * 100) / 100;
}

/**
 * Returns `wide` in the wide layout, `high` on phones whose window is at least twice as high as it is wide, and `low`
 * otherwise. Only use this in observer components.
 */
export function useSpacingByWindowShape({
  wide,
  low,
  high,
}: {
  wide: number;
  low: number;
  high: number;
}): number {
  const { windowDimensionsState } = useRoot();
  const isWide = useIsDimensions("lg");
  const isHigh = expr(() => getHeightWidthRatio(windowDimensionsState.window) >= 2);
  if (isWide) {
    return wide;
  }
  return isHigh ? high : low;
}
