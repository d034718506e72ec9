import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useLimitForm } from "../changes";
import { LimitForm, type LimitFormProps, type LimitFormTexts } from "../parts/LimitForm";
import { LimitCard } from "./LimitCard";
import { LimitSkeleton } from "./LimitSkeleton";
import { type LimitSteps, showWallet } from "./LimitSteps";

interface Props extends LimitFormTexts {
  walletId: string;
  /** Lets the user choose the period of a wallet's first limit. */
  isPeriodOpen?: boolean;
  codeStep: "PromptOtpToLimitCreate" | "PromptOtpToLimitUpdate";
  keep: (typed: Parameters<LimitFormProps["keep"]>[0], currency: string) => void;
  steps: LimitSteps;
}

/** The value of a limit, whether there was one or not. */
export const LimitFormCard = observer(function LimitFormCard({
  walletId,
  isPeriodOpen = false,
  codeStep,
  keep,
  steps,
  ...texts
}: Props) {
  const strings = useStrings();
  const { hasLimits, ...form } = useLimitForm({
    walletId,
    onCodeNeeded: (change) => steps.open(codeStep, change),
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
        {...texts}
        {...form}
        periodTabsShown={isPeriodOpen && !hasLimits}
        keep={(typed) => keep(typed, crypto.code)}
      />
    </LimitCard>
  ) : (
    <LimitSkeleton />
  );
});
