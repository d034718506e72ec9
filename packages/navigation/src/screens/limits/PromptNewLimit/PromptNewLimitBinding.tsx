import { type RouteParams, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ScreenProps } from "../../../appNavigation";
import { SetLimit } from "../parts/SetLimit";
import { useHeaderTitle } from "../useHeaderTitle";

export const PromptNewLimitBinding = observer(function PromptNewLimitBinding({
  route: { params },
}: ScreenProps<"PromptNewLimit">) {
  const code = useRoot().walletStore.getWalletById(params.walletId)?.currency;
  const title = useStrings()["screenTitle.setLimit"];
  useHeaderTitle(code ? title.replace("{name}", () => code) : "");
  return <NewLimit {...params} />;
});

/** The same in the wide card. */
export function NewLimit({
  walletId,
  period,
  perOnePeriodOnly,
  limit,
}: RouteParams<"PROMPT_NEW_LIMIT_ROUTE">) {
  return (
    <SetLimit
      walletId={walletId}
      initialPeriod={period}
      initialValue={limit}
      isPeriodOpen={!perOnePeriodOnly}
      submitText="limitsSettingsScreen.enableButton"
      codeScreen="PromptOtpToLimitCreate"
    />
  );
}
