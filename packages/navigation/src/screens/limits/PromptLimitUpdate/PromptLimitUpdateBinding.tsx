/*
 * The screen puts the limit's period into the header title and passes its route params on to a
 * form that sets no title itself. The form gives the current period and value to `SetLimitScreen`
 * as starting values, adds a warning, and names the screen that will ask for a code.
 */
import { TouchableOpacity } from "common/views";
import { type RouteParams, urlLinks, useRoot, useStrings, WalletLimitPeriod } from "core";
import { observer } from "mobx-react-lite";
import { WarningBlock } from "ui";
import { HelpSvg } from "ui/icons";
import type { ScreenProps } from "../../../appNavigation";
import { SetLimitScreen } from "../parts/SetLimitScreen";
import { useLimitNavigation } from "../useLimitNavigation";
import { useSetHeaderTitle } from "../useSetHeaderTitle";

export const PromptLimitUpdateBinding = observer(function PromptLimitUpdateBinding({
  route: { params },
}: ScreenProps<"PromptLimitUpdate">) {
  const strings = useStrings();
  const periodText =
    strings[
      params.period === WalletLimitPeriod.Monthly
        ? "limitsSettingsScreen.limitMonthly"
        : "limitsSettingsScreen.limitDaily"
    ];
  // The replacement is a function, so a `$` in the translated period would be inserted as it is
  // and not read as a replacement pattern. A period text of "Daily" goes into the title as
  // "daily".
  useSetHeaderTitle(
    strings["screenTitle.changeLimit"].replace("{period}", () => periodText.toLocaleLowerCase()),
  );
  return <EditLimitForm {...params} />;
});

/** The form for changing a limit, in both layouts. */
export const EditLimitForm = observer(function EditLimitForm({
  walletId,
  period,
  limit,
}: RouteParams<"PROMPT_LIMIT_UPDATE_ROUTE">) {
  const { location } = useRoot();
  const strings = useStrings();
  // The help link inside the warning depends on `lists`: without them only the warning text is
  // shown.
  const { lists } = useLimitNavigation();
  // `canChoosePeriod` isn't passed here, unlike in the form for a new limit, so `SetLimitScreen`
  // falls back on its own handling of the period.
  return (
    <SetLimitScreen
      walletId={walletId}
      initialPeriod={period}
      initialValue={limit}
      Warning={
        <WarningBlock text={strings["currencyLimitScreen.warningLabel"]}>
          {lists && (
            <TouchableOpacity
              accessibilityRole="link"
              accessibilityLabel={strings["limitsSettingsScreen.faq.changeWithdrawalLimit"]}
              hitSlop={10}
              onPress={() => void location.open(urlLinks.changeWalletLimitLink)}
            >
              <HelpSvg />
            </TouchableOpacity>
          )}
        </WarningBlock>
      }
      submitText="currencyLimitScreen.changeButton"
      codeScreen="PromptOtpToLimitUpdate"
    />
  );
});
