import type { StackNavigationProp } from "@react-navigation/stack";
import { observer } from "mobx-react-lite";
import { SettingsPage } from "ui";
import type { PhoneParams } from "../../../helpers";
import { useLimitForm } from "../changes";
import { goBackToLimits } from "../steps";
import { LimitForm, type LimitFormTexts } from "./LimitForm";

interface Props extends LimitFormTexts {
  navigation: StackNavigationProp<PhoneParams, "PromptNewLimit" | "PromptLimitUpdate">;
  walletId: string;
  /** Lets the user choose the period of a wallet's first limit. */
  isPeriodOpen?: boolean;
  codeScreen: "PromptOtpToLimitCreate" | "PromptOtpToLimitUpdate";
}

/** The phone's page for the value of a limit, whether there was one or not. */
export const SetLimitScreen = observer(function SetLimitScreen({
  navigation,
  walletId,
  isPeriodOpen = false,
  codeScreen,
  ...texts
}: Props) {
  const { hasLimits, ...form } = useLimitForm({
    walletId,
    onCodeNeeded: (change) => navigation.navigate(codeScreen, change),
    onDone: () => goBackToLimits(navigation),
  });
  return (
    <SettingsPage keyboardAvoiding>
      <LimitForm
        {...texts}
        {...form}
        periodTabsShown={isPeriodOpen && !hasLimits}
        keep={(typed) => navigation.setParams(typed)}
      />
    </SettingsPage>
  );
});
