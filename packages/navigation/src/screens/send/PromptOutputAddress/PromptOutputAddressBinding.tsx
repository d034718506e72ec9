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
      // The phone's form already determines the fee, so the confirmation doesn't offer to change it.
      feeChangeDisabled: isFeeChosen ? screen.route.params.feeChangeDisabled : true,
    }),
  );
  return <SendScreen form={form} onCurrencyPress={() => way.open("PromptCryptoToSend")} />;
});
