import type { WalletLimit } from "api";
import { fromISODateString } from "common";
import { useRoot, WalletLimitPeriod, WalletLimitStatus } from "core";
import { getLimitPeriodEnd } from "./figures";

/** Limits are reloaded this many milliseconds after a change is due, because the server's clock may be behind. */
const LEEWAY = 3000;

/**
 * Returns when to load the limits again, which is shortly after a new day starts or a change takes effect. Only use
 * this in observer components, so that they re-render at that time.
 */
export function useNextLimitChangeTime(limits: readonly WalletLimit[] = []): number {
  const { time, timeState } = useRoot();
  const changes = limits.map(({ status, activated_at, deleted_at }) =>
    fromISODateString((status === WalletLimitStatus.WaitingForActivation ? activated_at : deleted_at) ?? ""),
  );
  const moments = [getLimitPeriodEnd(WalletLimitPeriod.Daily, time.now() - LEEWAY), ...changes];
  return Math.min(
    ...moments.map((moment) => moment + LEEWAY).filter((moment) => !timeState.hasPassed(moment)),
  );
}
