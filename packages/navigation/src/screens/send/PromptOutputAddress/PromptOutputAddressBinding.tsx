import { observer } from "mobx-react-lite";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { SendScreen } from "./SendScreen";
import { useSendForm } from "./useSendForm";

export const PromptOutputAddressBinding = observer(function PromptOutputAddressBinding(
  screen: ScreenProps<"PromptOutputAddress">,
) {
  const way = useAppNavigation();
  const form = useSendForm(screen, (next, isFeeChosen) =>
    way.open("PromptConfirmationToSendCrypto", {
      ...next,
      // The confirmation only offers to change the fee if it has done so before and the fee is still the same.
      feeChangeDisabled: isFeeChosen ? screen.route.params.feeChangeDisabled : true,
    }),
  );
  return <SendScreen form={form} onCurrencyPress={() => way.open("PromptCryptoToSend")} />;
});
