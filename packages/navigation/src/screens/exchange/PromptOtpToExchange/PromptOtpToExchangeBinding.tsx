import { observer } from "mobx-react-lite";
import { closeScreen, type PhoneScreenProps } from "../../../helpers";
import { CARD, SubmitOtpScreen } from "../../../helpers/SubmitOtp";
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
