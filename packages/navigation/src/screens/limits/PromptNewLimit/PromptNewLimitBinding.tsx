import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { PhoneScreenProps } from "../../../helpers";
import { useLimitForm } from "../changes";
import { SetLimitScreen } from "../parts/SetLimitScreen";
import { goBackToLimits } from "../steps";
import { useHeaderTitle } from "../useHeaderTitle";

export const PromptNewLimitBinding = observer(function PromptNewLimitBinding({
  navigation,
  route: {
    params: { walletId, period, perOnePeriodOnly, limit },
  },
}: PhoneScreenProps<"PromptNewLimit">) {
  const code = useRoot().walletStore.getWalletById(walletId)?.currency;
  const title = useStrings()["screenTitle.setLimit"];
  useHeaderTitle(code ? title.replace("{name}", () => code) : "");
  const { hasLimits, ...form } = useLimitForm({
    walletId,
    onCodeNeeded: (change) => navigation.navigate("PromptOtpToLimitCreate", change),
    onDone: () => goBackToLimits(navigation),
  });
  return (
    <SetLimitScreen
      {...form}
      initialPeriod={period}
      initialValue={limit}
      periodTabsShown={!perOnePeriodOnly && !hasLimits}
      submitText="limitsSettingsScreen.enableButton"
      keep={(typed) => navigation.setParams(typed)}
    />
  );
});
