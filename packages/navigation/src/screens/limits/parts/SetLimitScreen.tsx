import { observer } from "mobx-react-lite";
import { SettingsPage } from "ui";
import { useWay } from "../../../way";
import { useLimitForm } from "../changes";
import { LimitForm, type LimitFormTexts } from "./LimitForm";

interface Props extends LimitFormTexts {
  walletId: string;
  /** Lets the user choose the period of a wallet's first limit. */
  isPeriodOpen?: boolean;
  codeScreen: "PromptOtpToLimitCreate" | "PromptOtpToLimitUpdate";
}

/** The phone's page for the value of a limit, whether there was one or not. */
export const SetLimitScreen = observer(function SetLimitScreen({
  walletId,
  isPeriodOpen = false,
  codeScreen,
  ...texts
}: Props) {
  const way = useWay();
  const { hasLimits, ...form } = useLimitForm({
    walletId,
    onCodeNeeded: (change) => way.open(codeScreen, change),
    onDone: () => way.backTo("ListLimits"),
  });
  return (
    <SettingsPage keyboardAvoiding>
      <LimitForm {...texts} {...form} periodTabsShown={isPeriodOpen && !hasLimits} keep={way.keep} />
    </SettingsPage>
  );
});
