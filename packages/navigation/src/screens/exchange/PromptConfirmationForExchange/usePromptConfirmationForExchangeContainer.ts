import { useRoot } from "core";
import { useState } from "react";
import type { PhoneScreenProps, WidePageProps } from "../../../way";
import { useExchangeResult } from "../useExchangeResult";
import { ExchangeCryptoConfirmBindingState } from "./ExchangeCryptoConfirmBindingState";

export type ExchangeConfirmation = ReturnType<typeof usePromptConfirmationForExchangeContainer>;

/** What either layout shows and does. For observing views. */
export function usePromptConfirmationForExchangeContainer({
  navigation,
  route: { params: quote },
}: PhoneScreenProps<"PromptConfirmationForExchange"> | WidePageProps<"PromptConfirmationForExchange">) {
  const root = useRoot();
  const [state] = useState(() => new ExchangeCryptoConfirmBindingState(root));
  useExchangeResult(navigation, quote);
  return {
    quote,
    isPending: state.getIsPending(quote.token),
    error: state.getError(quote.token),
    notice: state.getNotice(quote.token),
    canRefresh: state.canRefresh(quote.token),
    onRefresh: async () => {
      const next = await state.refresh(quote);
      if (next) {
        navigation.setParams(next);
      }
    },
    onSubmit: async () => {
      const { isCodeNeeded } = await state.submit(quote);
      if (isCodeNeeded && navigation.isFocused()) {
        navigation.navigate("PromptOtpToExchange", quote);
      }
    },
  };
}
