import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ScreenProps } from "../../../way";
import { SetLimitScreen } from "../parts/SetLimitScreen";
import { useHeaderTitle } from "../useHeaderTitle";

export const PromptNewLimitBinding = observer(function PromptNewLimitBinding({
  route: {
    params: { walletId, period, perOnePeriodOnly, limit },
  },
}: ScreenProps<"PromptNewLimit">) {
  const code = useRoot().walletStore.getWalletById(walletId)?.currency;
  const title = useStrings()["screenTitle.setLimit"];
  useHeaderTitle(code ? title.replace("{name}", () => code) : "");
  return (
    <SetLimitScreen
      walletId={walletId}
      initialPeriod={period}
      initialValue={limit}
      isPeriodOpen={!perOnePeriodOnly}
      submitText="limitsSettingsScreen.enableButton"
      codeScreen="PromptOtpToLimitCreate"
    />
  );
});
