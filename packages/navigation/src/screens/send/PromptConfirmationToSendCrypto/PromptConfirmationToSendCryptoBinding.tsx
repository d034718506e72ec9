/*
 * Connects `useSendConfirmation` to the shared `SendConfirmScreen`, with the back action of the
 * app navigation. The screen picks its layout by the window size itself.
 */
import { observer } from "mobx-react-lite";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { SendConfirmScreen } from "./SendConfirmScreen";
import { useSendConfirmation } from "./useSendConfirmation";

export const PromptConfirmationToSendCryptoBinding = observer(function PromptConfirmationToSendCryptoBinding(
  screen: ScreenProps<"PromptConfirmationToSendCrypto">,
) {
  return (
    <SendConfirmScreen confirmation={useSendConfirmation(screen)} onBackPress={useAppNavigation().back} />
  );
});
