import { TouchableOpacity } from "common/views";
import { urlLinks, useRoot, useStrings, type WalletLimitPeriod } from "core";
import { observer } from "mobx-react-lite";
import { WarningBlock } from "ui";
import { HelpSvg } from "ui/icons";
import { useLimitForm } from "../changes";
import { LimitForm } from "../parts/LimitForm";
import { LimitCard } from "./LimitCard";
import { LimitSkeleton } from "./LimitSkeleton";
import { type LimitSteps, showWallet } from "./LimitSteps";

interface Props {
  walletId: string;
  period: WalletLimitPeriod;
  limit: string;
  steps: LimitSteps;
}

export const PromptLimitUpdateCard = observer(function PromptLimitUpdateCard({
  walletId,
  period,
  limit,
  steps,
}: Props) {
  const { location } = useRoot();
  const strings = useStrings();
  const { hasLimits: _, ...form } = useLimitForm({
    walletId,
    onCodeNeeded: (change) => steps.open("PromptOtpToLimitUpdate", change),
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
        Warning={
          <WarningBlock text={strings["currencyLimitScreen.warningLabel"]}>
            <TouchableOpacity
              accessibilityRole="link"
              accessibilityLabel={strings["limitsSettingsScreen.faq.changeWithdrawalLimit"]}
              hitSlop={10}
              onPress={() => void location.open(urlLinks.changeWalletLimitLink)}
            >
              <HelpSvg />
            </TouchableOpacity>
          </WarningBlock>
        }
        submitText="currencyLimitScreen.changeButton"
        keep={({ limit: typed = "" }) =>
          steps.open("PromptLimitUpdate", { walletId, currency: crypto.code, period, limit: typed })
        }
      />
    </LimitCard>
  ) : (
    <LimitSkeleton />
  );
});
