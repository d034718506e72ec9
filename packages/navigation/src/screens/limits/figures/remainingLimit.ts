import type { Theme } from "common/views";

/** How much of a limit is left, in whole per cent. A limit used up to the last coin keeps 1, so that its bar shows. */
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
