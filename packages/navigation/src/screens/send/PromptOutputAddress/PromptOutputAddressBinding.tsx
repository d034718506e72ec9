import { observer } from "mobx-react-lite";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { SendScreen } from "./SendScreen";
import { useSendForm } from "./useSendForm";

export const PromptOutputAddressBinding = observer(function PromptOutputAddressBinding(
  screen: ScreenProps<"PromptOutputAddress">,
) {
  const appNavigation = useAppNavigation();
  const form = useSendForm(screen, (next, isFeeChosen) =>
    appNavigation.open("PromptConfirmationToSendCrypto", {
      ...next,
      // Don't offer to change the fee in the confirmation. But if the user has come back from there, and the fee is
      // still the same, keep the previous value.
      feeChangeDisabled: isFeeChosen ? screen.route.params.feeChangeDisabled : true,
    }),
  );
  return <SendScreen form={form} onCurrencyPress={() => appNavigation.open("PromptCryptoToSend")} />;
});
