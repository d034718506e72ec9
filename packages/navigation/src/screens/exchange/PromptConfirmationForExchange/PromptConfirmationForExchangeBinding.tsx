import { observer } from "mobx-react-lite";
import type { ScreenProps } from "../../../way";
import { ExchangeCryptoConfirmScreen } from "./ExchangeCryptoConfirmScreen";
import { usePromptConfirmationForExchangeContainer } from "./usePromptConfirmationForExchangeContainer";

export const PromptConfirmationForExchangeBinding = observer(function PromptConfirmationForExchangeBinding(
  screen: ScreenProps<"PromptConfirmationForExchange">,
) {
  return <ExchangeCryptoConfirmScreen confirmation={usePromptConfirmationForExchangeContainer(screen)} />;
});
