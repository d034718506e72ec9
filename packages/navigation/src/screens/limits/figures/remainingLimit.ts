import type { Theme } from "common/views";

/**
 * Returns how much of a limit is left, in whole percent. If exactly the whole limit has been used, returns 1 instead of
 * 0, so that the progress bar stays visible.
 */
export function computeRemainingLimitPercent(total: number, used: number): number {
  return used === total ? 1 : Math.round((100 * (total - used)) / total);
}

export function mapLimitValueToColor({ palette }: Pick<Theme, "palette">, percent: number): string {
  if (percent >= 50) {
    return palette.success;
  }
  if (percent >= 30) {
    return palette.attention;
  }
  return percent >= 2 ? palette.error : palette.uiAdditional1;
}
