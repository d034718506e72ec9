import { ROOT } from "core";
import { observer } from "mobx-react-lite";
import { SendTwoFaSpinner } from "ui";
import { CARD, SubmitOtpScreen } from "../../../parts/SubmitOtp";
import { closeScreen, goToSmallHomeStackTab, type PhoneScreenProps } from "../../../way";
import { usePromptOtpToSendCrypto } from "./usePromptOtpToSendCrypto";

export const PromptOtpToSendCryptoBinding = observer(function PromptOtpToSendCryptoBinding(
  screen: PhoneScreenProps<"PromptOtpToSendCrypto">,
) {
  const { isSending, ...prompt } = usePromptOtpToSendCrypto(screen, {
    below: [ROOT],
    goTo: (name) => goToSmallHomeStackTab(name, screen.navigation),
  });
  return (
    <>
      <SubmitOtpScreen {...prompt} layout={CARD} onCancel={() => closeScreen(screen)} />
      <SendTwoFaSpinner visible={isSending} />
    </>
  );
});
