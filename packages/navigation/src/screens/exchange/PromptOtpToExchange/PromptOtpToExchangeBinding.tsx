import { observer } from "mobx-react-lite";
import { CARD, SubmitOtpScreen } from "../../../parts/SubmitOtp";
import { closeScreen, type PhoneScreenProps } from "../../../way";
import { usePromptOtpToExchangeContainer } from "./usePromptOtpToExchangeContainer";

export const PromptOtpToExchangeBinding = observer(function PromptOtpToExchangeBinding(
  screen: PhoneScreenProps<"PromptOtpToExchange">,
) {
  return (
    <SubmitOtpScreen
      {...usePromptOtpToExchangeContainer(screen)}
      layout={CARD}
      onCancel={() => closeScreen(screen)}
    />
  );
});
