/*
 * The card sets up `LimitFormCard` for a new limit, with a free choice of period unless the caller
 * rules it out.
 */
import type { WalletLimitPeriod } from "core";
import { LimitFormCard } from "./LimitFormCard";

interface Props {
  walletId: string;
  period: WalletLimitPeriod;
  /**
   * Even when this is false, the form hides the tabs if the wallet already has a limit.
   */
  perOnePeriodOnly?: boolean;
  limit?: string;
}

export function PromptNewLimitCard({ walletId, period, perOnePeriodOnly = false, limit }: Props) {
  return (
    <LimitFormCard
      walletId={walletId}
      initialPeriod={period}
      initialValue={limit}
      isPeriodOpen={!perOnePeriodOnly}
      submitText="limitsSettingsScreen.enableButton"
      codeStep="PromptOtpToLimitCreate"
    />
  );
}
