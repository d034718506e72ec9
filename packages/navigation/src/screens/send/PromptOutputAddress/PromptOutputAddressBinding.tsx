import { observer } from "mobx-react-lite";
import { goToSmallHomeStackTab, type PhoneScreenProps } from "../../../way";
import { SendScreen } from "./SendScreen";
import { useSendForm } from "./useSendForm";

export const PromptOutputAddressBinding = observer(function PromptOutputAddressBinding(
  screen: PhoneScreenProps<"PromptOutputAddress">,
) {
  const { navigation, route } = screen;
  const form = useSendForm(screen, (next, isFeeChosen) =>
    navigation.navigate("PromptConfirmationToSendCrypto", {
      ...next,
      // The fee was chosen here, and is changed here.
      feeChangeDisabled: isFeeChosen ? route.params.feeChangeDisabled : true,
    }),
  );
  return (
    <SendScreen form={form} onCurrencyPress={() => goToSmallHomeStackTab("PromptCryptoToSend", navigation)} />
  );
});
