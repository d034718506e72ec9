import { observer } from "mobx-react-lite";
import { type ScreenProps, useWay } from "../../../way";
import { LgSendScreen } from "./LgSendScreen";
import { useSendForm } from "./useSendForm";

export const LargePromptOutputAddressBinding = observer(function LargePromptOutputAddressBinding(
  screen: ScreenProps<"PromptOutputAddress">,
) {
  const way = useWay();
  const form = useSendForm(screen, (next, isFeeChosen) => {
    if (isFeeChosen) {
      way.open("PromptConfirmationToSendCrypto", {
        ...next,
        feeChangeDisabled: screen.route.params.feeChangeDisabled,
      });
    } else if (form.state.isFeeFixed) {
      way.open("PromptConfirmationToSendCrypto", { ...next, feeChangeDisabled: true });
    } else {
      way.open("PromptCommissionForSending", next);
    }
  });
  return <LgSendScreen form={form} onCurrencyPress={() => way.open("PromptCryptoToSend")} />;
});
