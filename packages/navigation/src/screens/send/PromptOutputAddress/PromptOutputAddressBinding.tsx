import { observer } from "mobx-react-lite";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { SendScreen } from "./SendScreen";
import { useSendForm } from "./useSendForm";

export const PromptOutputAddressBinding = observer(function PromptOutputAddressBinding(
  screen: ScreenProps<"PromptOutputAddress">,
) {
  const appNavigation = useAppNavigation();
  const form = useSendForm(screen, (next, hasKeptFee) =>
    appNavigation.open(
      "PromptConfirmationToSendCrypto",
      // The confirmation only offers to change the fee if the user came from there and has kept the fee.
      hasKeptFee ? next : { ...next, feeChangeDisabled: true },
    ),
  );
  return <SendScreen form={form} onCurrencyPress={() => appNavigation.open("PromptCryptoToSend")} />;
});
