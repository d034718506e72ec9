/*
 * Shows the code entry for an exchange in the wide layout. The container hook supplies the
 * behaviour, and the props after the spread override its values. Cancelling goes back, with the
 * source selection as the alternative destination.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { SubmitOtpScreen, SWITCH_SCREEN } from "../../../parts/SubmitOtp";
import { goBackOrTo, type WidePageProps } from "../../../way";
import { usePromptOtpToExchangeContainer } from "./usePromptOtpToExchangeContainer";

export const LargePromptOtpToExchangeBinding = observer(function LargePromptOtpToExchangeBinding(
  screen: WidePageProps<"PromptOtpToExchange">,
) {
  const strings = useStrings();
  return (
    <SubmitOtpScreen
      {...usePromptOtpToExchangeContainer(screen)}
      layout={SWITCH_SCREEN}
      backText={strings["promptOtpToExchange.back"]}
      onCancel={() => goBackOrTo("PromptSourceCryptoToExchange", screen.navigation)}
    />
  );
});
