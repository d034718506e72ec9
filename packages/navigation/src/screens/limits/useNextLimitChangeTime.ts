import type { WalletLimit } from "api";
import { fromISODateString } from "common";
import { useRoot, WalletLimitStatus } from "core";

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** Limits are reloaded this many milliseconds after a change is due, because the server's clock may be behind. */
const LEEWAY = MINUTE;

/**
 * Returns when to load the limits again, which is shortly after a change takes effect or the server may have started a
 * new day. The app doesn't know the server's time zone, so that can be at any full hour. Only use this in observer
 * components, so that they re-render at that time.
 */
export function useNextLimitChangeTime(limits: readonly WalletLimit[] = []): number {
  const { time, timeState } = useRoot();
  const changes = limits.map(({ status, activated_at, deleted_at }) =>
    fromISODateString((status === WalletLimitStatus.WaitingForActivation ? activated_at : deleted_at) ?? ""),
  );
  const nextHour = (Math.floor((time.now() - LEEWAY) / HOUR) + 1) * HOUR;
  return Math.min(
    ...[nextHour, ...changes]
      .map((moment) => moment + LEEWAY)
      .filter((moment) => !timeState.hasPassed(moment)),
  );
}
