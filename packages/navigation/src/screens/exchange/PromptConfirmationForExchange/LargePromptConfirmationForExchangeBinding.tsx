import { observer } from "mobx-react-lite";
import type { WidePageProps } from "../../../way";
import { ExchangeCryptoConfirmScreenWide } from "./ExchangeCryptoConfirmScreenWide";
import { usePromptConfirmationForExchangeContainer } from "./usePromptConfirmationForExchangeContainer";

export const LargePromptConfirmationForExchangeBinding = observer(
  function LargePromptConfirmationForExchangeBinding(screen: WidePageProps<"PromptConfirmationForExchange">) {
    return (
      <ExchangeCryptoConfirmScreenWide confirmation={usePromptConfirmationForExchangeContainer(screen)} />
    );
  },
);
