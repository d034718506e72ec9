import { observer } from "mobx-react-lite";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { SendScreen } from "./SendScreen";
import { useSendForm } from "./useSendForm";

export const PromptOutputAddressBinding = observer(function PromptOutputAddressBinding(
  screen: ScreenProps<"PromptOutputAddress">,
) {
  const appNavigation = useAppNavigation();
  const form = useSendForm(screen, (next, isFeeChosen) =>
    appNavigation.open(
      "PromptConfirmationToSendCrypto",
      // Don't let the user change the fee in the confirmation, unless they have come from there and could change it.
      isFeeChosen ? next : { ...next, feeChangeDisabled: true },
    ),
  );
  return <SendScreen form={form} onCurrencyPress={() => appNavigation.open("PromptCryptoToSend")} />;
});
