import { useStrings, type WalletLimitPeriod } from "core";
import { observer } from "mobx-react-lite";
import { useLimitForm } from "../changes";
import { LimitForm } from "../parts/LimitForm";
import { LimitCard } from "./LimitCard";
import { LimitSkeleton } from "./LimitSkeleton";
import { type LimitSteps, showWallet } from "./LimitSteps";

interface Props {
  walletId: string;
  period: WalletLimitPeriod;
  perOnePeriodOnly?: boolean;
  limit?: string;
  steps: LimitSteps;
}

export const PromptNewLimitCard = observer(function PromptNewLimitCard({
  walletId,
  period,
  perOnePeriodOnly = false,
  limit,
  steps,
}: Props) {
  const strings = useStrings();
  const { hasLimits, ...form } = useLimitForm({
    walletId,
    onCodeNeeded: (change) => steps.open("PromptOtpToLimitCreate", change),
    onDone(created) {
      steps.refresh();
      showWallet(steps, created);
    },
  });
  const { crypto } = form;
  return crypto ? (
    <LimitCard
      title={strings["limitsSettingsScreen.setLimit"]}
      currency={{ code: crypto.code, name: crypto.code }}
    >
      <LimitForm
        {...form}
        initialPeriod={period}
        initialValue={limit}
        periodTabsShown={!perOnePeriodOnly && !hasLimits}
        submitText="limitsSettingsScreen.enableButton"
        keep={(typed) =>
          steps.open("PromptNewLimit", { walletId, currency: crypto.code, perOnePeriodOnly, ...typed })
        }
      />
    </LimitCard>
  ) : (
    <LimitSkeleton />
  );
});
