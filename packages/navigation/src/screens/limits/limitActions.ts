import type { WalletLimit } from "api";
import { type ScreenParams, WalletLimitPeriod } from "core";
import type { LimitInfoActions } from "./figures";

type LimitStep = "ShowLimit" | "PromptNewLimit" | "PromptLimitUpdate" | "PromptLimitRemoval";
type Open = <Name extends LimitStep>(name: Name, params: ScreenParams[Name]) => void;

/** Where the buttons under the limits of a wallet lead. */
export function createLimitActions(
  { walletId, currency }: { walletId: string; currency: string },
  open: Open,
): LimitInfoActions {
  return {
    onCreatePress: (period) => open("PromptNewLimit", { walletId, currency, period, perOnePeriodOnly: true }),
    onChangePress: ({ limit, period }) => open("PromptLimitUpdate", { walletId, currency, period, limit }),
    onRemovalPress: ({ id }, action) => open("PromptLimitRemoval", { limitId: id, action }),
  };
}

/** A wallet whose limits are not in force, or not yet, opens the form for a new one. */
export function openWallet(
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
