import { type ScreenParams, WalletLimitPeriod } from "core";
import type { LimitInfoActions } from "./figures";
import {
  getDefaultForSelectionActiveLimit,
  type WalletItemData,
  type WalletLimitsItemData,
} from "./limitItems";

type LimitStep = "ShowLimit" | "PromptNewLimit" | "PromptLimitUpdate" | "PromptLimitRemoval";
type Open = <Name extends LimitStep>(name: Name, params: ScreenParams[Name]) => void;

/**
 * Creates the handlers for the buttons below a wallet's limits. They open the screens where the user can add, change or
 * remove a limit.
 */
export function createLimitInfoActions(
  {
    walletId,
    currency,
    perOnePeriodOnly = true,
  }: {
    walletId: string;
    currency: string;
    /** Whether the form for a new limit only offers the period whose button the user has pressed. */
    perOnePeriodOnly?: boolean;
  },
  open: Open,
): LimitInfoActions {
  return {
    onCreatePress: (period) => open("PromptNewLimit", { walletId, currency, period, perOnePeriodOnly }),
    onChangePress: ({ limit, period }) => open("PromptLimitUpdate", { walletId, currency, period, limit }),
    onRemovalPress: ({ id }, action) => open("PromptLimitRemoval", { limitId: id, action }),
  };
}

/** Opens the limits of a wallet, even if none of them is active. The user may want to cancel a pending one. */
export function openWalletLimits(item: WalletLimitsItemData, open: Open): void {
  const limit = getDefaultForSelectionActiveLimit(item) ?? item.pendingLimit;
  open("ShowLimit", { walletId: item.walletId, period: limit?.period ?? WalletLimitPeriod.Daily });
}

/** Opens the form for a wallet's first limit. */
export function openFirstLimitForm({ walletId, currency }: WalletItemData, open: Open): void {
  open("PromptNewLimit", { walletId, currency: currency.code, period: WalletLimitPeriod.Daily });
}
