import { PaymentProgress, useRoot } from "core";
import { useState } from "react";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { useChangeWithTwoFa, useOneTaskAtATime } from "../../../parts";
import { useShowExchangeResult } from "../useShowExchangeResult";
import { ExchangeCryptoConfirmBindingState } from "./ExchangeCryptoConfirmBindingState";

export type ExchangeConfirmation = ReturnType<typeof usePromptConfirmationForExchangeContainer>;

/**
 * Returns the data and the handlers for confirming an exchange, in both layouts. Only use this in observer components.
 */
export function usePromptConfirmationForExchangeContainer({
  route: { params: quote },
}: ScreenProps<"PromptConfirmationForExchange">) {
  const root = useRoot();
  const { exchangeAttempts, twoFaHelper } = root;
  const appNavigation = useAppNavigation();
  const [state] = useState(() => new ExchangeCryptoConfirmBindingState(root));
  const getProgress = () => exchangeAttempts.getProgress(quote.token);
  const { submit, isSending, getError } = useChangeWithTwoFa({
    method: "wallets.transactions.exchange",
    isCodeNeeded: () => twoFaHelper.isTwoFaRequiredForExchange(),
    send: () => state.exchange(quote),
    onCodeNeeded: () => appNavigation.open("PromptOtpToExchange", quote),
    onError: () => getProgress() !== undefined,
    isResultShownElsewhere: () => getProgress() !== undefined,
  });
  const [onRefresh, isRefreshing] = useOneTaskAtATime(async () => {
    const next = await state.refresh(quote);
    if (next) {
      appNavigation.saveInRoute(next);
    }
  });
  useShowExchangeResult(quote);
  return {
    quote,
    // The exchange may still be in progress if the user has left this screen and come back.
    isPending: isSending || isRefreshing || getProgress() === PaymentProgress.Sending,
    error: state.getError(quote.token),
    notice: state.getNotice(quote.token) ?? getError(),
    canRefresh: state.canRefresh(quote.token),
    canSubmit: state.canSubmit(quote.token),
    onEdit: appNavigation.back,
    onRefresh,
    onSubmit: () => submit(undefined),
  };
}
