import { observer } from "mobx-react-lite";
import type { PhoneScreenProps } from "../../../way";
import { ExchangeCryptoConfirmScreen } from "./ExchangeCryptoConfirmScreen";
import { usePromptConfirmationForExchangeContainer } from "./usePromptConfirmationForExchangeContainer";

export const PromptConfirmationForExchangeBinding = observer(function PromptConfirmationForExchangeBinding(
  screen: PhoneScreenProps<"PromptConfirmationForExchange">,
) {
  return <ExchangeCryptoConfirmScreen confirmation={usePromptConfirmationForExchangeContainer(screen)} />;
});
