import { useStrings, WalletLimitPeriod } from "core";
import { observer } from "mobx-react-lite";
import { toHeading, WarningBlock } from "ui";
import type { ScreenProps } from "../../../way";
import { SetLimitScreen } from "../parts/SetLimitScreen";
import { useHeaderTitle } from "../useHeaderTitle";

export const PromptLimitUpdateBinding = observer(function PromptLimitUpdateBinding({
  route: {
    params: { walletId, period, limit },
  },
}: ScreenProps<"PromptLimitUpdate">) {
  const strings = useStrings();
  const periodText =
    strings[
      period === WalletLimitPeriod.Monthly
        ? "limitsSettingsScreen.limitMonthly"
        : "limitsSettingsScreen.limitDaily"
    ];
  const title = strings["screenTitle.changeLimit"].replace("{period}", () => periodText.toLocaleLowerCase());
  // In some languages the period comes first.
  useHeaderTitle(toHeading(title));
  return (
    <SetLimitScreen
      walletId={walletId}
      initialPeriod={period}
      initialValue={limit}
      Warning={<WarningBlock text={strings["currencyLimitScreen.warningLabel"]} />}
      submitText="currencyLimitScreen.changeButton"
      codeScreen="PromptOtpToLimitUpdate"
    />
  );
});
