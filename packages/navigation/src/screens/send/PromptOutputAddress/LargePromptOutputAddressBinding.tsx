import { observer } from "mobx-react-lite";
import type { WidePageProps } from "../../../way";
import { LgSendScreen } from "./LgSendScreen";
import { useSendForm } from "./useSendForm";

export const LargePromptOutputAddressBinding = observer(function LargePromptOutputAddressBinding(
  screen: WidePageProps<"PromptOutputAddress">,
) {
  const { navigation, route } = screen;
  const form = useSendForm(screen, (next, isFeeChosen) => {
    if (isFeeChosen) {
      navigation.navigate("PromptConfirmationToSendCrypto", {
        ...next,
        feeChangeDisabled: route.params.feeChangeDisabled,
      });
    } else if (form.state.isFeeFixed) {
      navigation.navigate("PromptConfirmationToSendCrypto", { ...next, feeChangeDisabled: true });
    } else {
      navigation.navigate("PromptCommissionForSending", next);
    }
  });
  return <LgSendScreen form={form} onCurrencyPress={() => navigation.navigate("PromptCryptoToSend")} />;
});
