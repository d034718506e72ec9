/*
 * The card sets up `LimitFormCard` for changing an existing limit: it fills in the current period
 * and value and adds a warning with a link to the help page. The form does the rest, including
 * opening the code step named here.
 */
import { TouchableOpacity } from "common/views";
import { urlLinks, useRoot, useStrings, type WalletLimitPeriod } from "core";
import { observer } from "mobx-react-lite";
import { WarningBlock } from "ui";
import { HelpSvg } from "ui/icons";
import { LimitFormCard } from "./LimitFormCard";

interface Props {
  walletId: string;
  period: WalletLimitPeriod;
  /**
   * The current value, as text, with which the form starts.
   */
  limit: string;
}

export const PromptLimitUpdateCard = observer(function PromptLimitUpdateCard({
  walletId,
  period,
  limit,
}: Props) {
  const { location } = useRoot();
  const strings = useStrings();
  // `isPeriodOpen` is left out and defaults to false, so the period tabs stay hidden and the
  // change applies to the given period.
  return (
    <LimitFormCard
      walletId={walletId}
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
      codeStep="PromptOtpToLimitUpdate"
    />
  );
});
