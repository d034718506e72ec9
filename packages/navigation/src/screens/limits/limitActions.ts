import type { WalletLimit } from "api";
import { type ScreenParams, WalletLimitPeriod } from "core";
import type { LimitInfoActions } from "./figures";

type LimitStep = "ShowLimit" | "PromptNewLimit" | "PromptLimitUpdate" | "PromptLimitRemoval";
type Open = <Name extends LimitStep>(name: Name, params: ScreenParams[Name]) => void;

/**
 * Creates the handlers for the buttons below a wallet's limits. They open the screens where the user can add, change or
 * remove a limit.
 */
export function createLimitInfoActions(
  { walletId, currency }: { walletId: string; currency: string },
  open: Open,
): LimitInfoActions {
  return {
    onCreatePress: (period) => open("PromptNewLimit", { walletId, currency, period, perOnePeriodOnly: true }),
    onChangePress: ({ limit, period }) => open("PromptLimitUpdate", { walletId, currency, period, limit }),
    onRemovalPress: ({ id }, action) => open("PromptLimitRemoval", { limitId: id, action }),
  };
}

/** Opens the limits of a wallet, or the form for a new limit if none is active. */
export function openWalletLimits(
  { walletId, currency }: { walletId: string; currency: { code: string } },
  limit: WalletLimit | undefined,
  open: Open,
): void {
  if (limit) {
    open("ShowLimit", { walletId, period: limit.period });
  } else {
    open("PromptNewLimit", { walletId, currency: currency.code, period: WalletLimitPeriod.Daily });
  }
}
