import { observer } from "mobx-react-lite";
import { type PhoneScreenProps, useWay, type WidePageProps } from "../../../way";
import { SendConfirmScreen } from "./SendConfirmScreen";
import { useSendConfirmation } from "./useSendConfirmation";

export const PromptConfirmationToSendCryptoBinding = observer(function PromptConfirmationToSendCryptoBinding(
  screen:
    | PhoneScreenProps<"PromptConfirmationToSendCrypto">
    | WidePageProps<"PromptConfirmationToSendCrypto">,
) {
  return <SendConfirmScreen confirmation={useSendConfirmation(screen)} onBackPress={useWay().back} />;
});
