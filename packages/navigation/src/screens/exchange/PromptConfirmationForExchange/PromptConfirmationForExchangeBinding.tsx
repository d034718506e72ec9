/*
 * Passes the result of the shared confirmation hook to the screen of the narrower layout as a
 * single prop, and holds no state or logic of its own.
 */
import { observer } from "mobx-react-lite";
import type { ScreenProps } from "../../../appNavigation";
import { ExchangeCryptoConfirmScreen } from "./ExchangeCryptoConfirmScreen";
import { usePromptConfirmationForExchangeContainer } from "./usePromptConfirmationForExchangeContainer";

export const PromptConfirmationForExchangeBinding = observer(function PromptConfirmationForExchangeBinding(
  screen: ScreenProps<"PromptConfirmationForExchange">,
) {
  return <ExchangeCryptoConfirmScreen confirmation={usePromptConfirmationForExchangeContainer(screen)} />;
});
