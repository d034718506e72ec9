import { success } from "common";
import { useRoot } from "core";
import { useState } from "react";
import { useAttempts } from "../../../parts";
import { type PhoneScreenProps, useWay, type WidePageProps } from "../../../way";
import { useExchangeResult } from "../useExchangeResult";
import { ExchangeCryptoConfirmBindingState } from "./ExchangeCryptoConfirmBindingState";

export type ExchangeConfirmation = ReturnType<typeof usePromptConfirmationForExchangeContainer>;

/** What either layout shows and does. For observing views. */
export function usePromptConfirmationForExchangeContainer({
  route: { params: quote },
}: PhoneScreenProps<"PromptConfirmationForExchange"> | WidePageProps<"PromptConfirmationForExchange">) {
  const root = useRoot();
  const way = useWay();
  const [state] = useState(() => new ExchangeCryptoConfirmBindingState(root));
  const attempts = useAttempts<{ isCodeNeeded: boolean }>("exchange", {
    onDone({ isCodeNeeded }) {
      if (isCodeNeeded) {
        way.open("PromptOtpToExchange", quote);
      }
    },
    isToldElsewhere: () => true,
  });
  useExchangeResult(quote);
  return {
    quote,
    isPending: attempts.isSending || state.getIsPending(quote.token),
    error: state.getError(quote.token),
    notice: state.getNotice(quote.token),
    canRefresh: state.canRefresh(quote.token),
    onEdit: way.back,
    onRefresh: async () => {
      const next = await state.refresh(quote);
      if (next) {
        way.keep(next);
      }
    },
    onSubmit: () => attempts.send(async (isWanted) => success(await state.submit(quote, isWanted))),
  };
}
