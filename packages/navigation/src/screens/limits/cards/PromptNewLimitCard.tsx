import type { WalletLimitPeriod } from "core";
import { LimitFormCard } from "./LimitFormCard";
import type { LimitSteps } from "./LimitSteps";

interface Props {
  walletId: string;
  period: WalletLimitPeriod;
  perOnePeriodOnly?: boolean;
  limit?: string;
  steps: LimitSteps;
}

export function PromptNewLimitCard({ walletId, period, perOnePeriodOnly = false, limit, steps }: Props) {
  return (
    <LimitFormCard
      walletId={walletId}
      initialPeriod={period}
      initialValue={limit}
      isPeriodOpen={!perOnePeriodOnly}
      submitText="limitsSettingsScreen.enableButton"
      codeStep="PromptOtpToLimitCreate"
      keep={(typed, currency) =>
        steps.open("PromptNewLimit", { walletId, currency, perOnePeriodOnly, ...typed })
      }
      steps={steps}
    />
  );
}
