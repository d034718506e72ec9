/*
 * Gives the wide confirmation screen the same hook as the other layout, so both send, refresh and
 * report errors alike.
 */
import { observer } from "mobx-react-lite";
import type { ScreenProps } from "../../../appNavigation";
import { ExchangeCryptoConfirmScreenWide } from "./ExchangeCryptoConfirmScreenWide";
import { usePromptConfirmationForExchangeContainer } from "./usePromptConfirmationForExchangeContainer";

export const LargePromptConfirmationForExchangeBinding = observer(
  function LargePromptConfirmationForExchangeBinding(screen: ScreenProps<"PromptConfirmationForExchange">) {
    // The hook runs during this render, so `observer` tracks what it reads.
    return (
      <ExchangeCryptoConfirmScreenWide confirmation={usePromptConfirmationForExchangeContainer(screen)} />
    );
  },
);
