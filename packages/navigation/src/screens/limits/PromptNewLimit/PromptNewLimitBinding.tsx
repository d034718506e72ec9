/*
 * The screen shows the wallet's currency code in the header and passes its route params to the
 * form. The form turns them into props for `SetLimitScreen` and names the screen that asks for the
 * code of a new limit.
 */
import { type RouteParams, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ScreenProps } from "../../../appNavigation";
import { SetLimitScreen } from "../parts/SetLimitScreen";
import { useSetHeaderTitle } from "../useSetHeaderTitle";

export const PromptNewLimitBinding = observer(function PromptNewLimitBinding({
  route: { params },
}: ScreenProps<"PromptNewLimit">) {
  const code = useRoot().walletStore.getWalletById(params.walletId)?.currency;
  const title = useStrings()["screenTitle.setLimit"];
  // Without a known wallet the title is empty, so the raw "{name}" placeholder never shows.
  useSetHeaderTitle(code ? title.replace("{name}", () => code) : "");
  return <CreateLimitForm {...params} />;
});

/** The form for a new limit, in both layouts. */
export function CreateLimitForm({
  walletId,
  period,
  perOnePeriodOnly,
  limit,
}: RouteParams<"PROMPT_NEW_LIMIT_ROUTE">) {
  // The flag is inverted on the way: if `perOnePeriodOnly` is missing, the user can choose the
  // period.
  return (
    <SetLimitScreen
      walletId={walletId}
      initialPeriod={period}
      initialValue={limit}
      canChoosePeriod={!perOnePeriodOnly}
      submitText="limitsSettingsScreen.enableButton"
      codeScreen="PromptOtpToLimitCreate"
    />
  );
}
