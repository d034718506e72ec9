import { useStrings, WalletLimitPeriod } from "core";
import { observer } from "mobx-react-lite";
import { WarningBlock } from "ui";
import type { PhoneScreenProps } from "../../../helpers";
import { useLimitForm } from "../changes";
import { SetLimitScreen } from "../parts/SetLimitScreen";
import { goBackToLimits } from "../steps";
import { useHeaderTitle } from "../useHeaderTitle";

export const PromptLimitUpdateBinding = observer(function PromptLimitUpdateBinding({
  navigation,
  route: {
    params: { walletId, period, limit },
  },
}: PhoneScreenProps<"PromptLimitUpdate">) {
  const strings = useStrings();
  const periodText =
    strings[
      period === WalletLimitPeriod.Monthly
        ? "limitsSettingsScreen.limitMonthly"
        : "limitsSettingsScreen.limitDaily"
    ];
  const title = strings["screenTitle.changeLimit"].replace("{period}", () => periodText.toLocaleLowerCase());
  // In some languages the period comes first.
  useHeaderTitle(title.charAt(0).toLocaleUpperCase() + title.slice(1));
  const { hasLimits: _, ...form } = useLimitForm({
    walletId,
    onCodeNeeded: (change) => navigation.navigate("PromptOtpToLimitUpdate", change),
    onDone: () => goBackToLimits(navigation),
  });
  return (
    <SetLimitScreen
      {...form}
      initialPeriod={period}
      initialValue={limit}
      Warning={<WarningBlock text={strings["currencyLimitScreen.warningLabel"]} />}
      submitText="currencyLimitScreen.changeButton"
      keep={(typed) => navigation.setParams(typed)}
    />
  );
});
