import { observer } from "mobx-react-lite";
import type { PhoneScreenProps } from "../../../way";
import { SendConfirmScreen } from "./SendConfirmScreen";
import { useSendConfirmation } from "./useSendConfirmation";

export const PromptConfirmationToSendCryptoBinding = observer(function PromptConfirmationToSendCryptoBinding(
  screen: PhoneScreenProps<"PromptConfirmationToSendCrypto">,
) {
  return <SendConfirmScreen confirmation={useSendConfirmation(screen)} />;
});
