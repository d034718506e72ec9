import type { WalletLimit } from "api";
import { fromISODateString } from "common";
import { useRoot, WalletLimitPeriod } from "core";
import { getPeriodEnd } from "./figures";

/** Milliseconds. The server's clock may be behind. */
const LEEWAY = 3000;

/**
 * The next moment at which limits change by themselves: the server begins to count anew, or a change comes into force.
 * For observing views, which draw again when it has come.
 */
export function useNextLimitChange(limits: readonly WalletLimit[] = []): number {
  const { time, timeState } = useRoot();
  const changes = limits
    .flatMap(({ activated_at, deleted_at }) => [activated_at, deleted_at ?? activated_at])
    .map(fromISODateString);
  const moments = [getPeriodEnd(WalletLimitPeriod.Daily, time.now() - LEEWAY), ...changes];
  return Math.min(
    ...moments.map((moment) => moment + LEEWAY).filter((moment) => !timeState.hasPassed(moment)),
  );
}
