import { type ExchangeQuote, useRoot } from "core";
import { useEffect, useRef, useState } from "react";
import {
  type ScreenProps,
  useAppNavigation,
  useRedirectToNotFound,
  useSaveDraft,
} from "../../../appNavigation";
import { useLoadWithRetryPrompt } from "../../../loading";
import { useRateHistoryStateOnWideScreen } from "../../../parts";
import { useShowExchangeResult } from "../useShowExchangeResult";
import { ExchangeFormBindingState } from "./ExchangeFormBindingState";

export type ExchangeForm = ReturnType<typeof usePromptExchangeReceiptContainer>;

/** Returns the data and the handlers for the exchange form, in both layouts. Only use this in observer components. */
export function usePromptExchangeReceiptContainer({
  route: { params },
}: ScreenProps<"PromptExchangeReceipt">) {
  const root = useRoot();
  const appNavigation = useAppNavigation();
  const [state] = useState(() => new ExchangeFormBindingState(root, params));
  useEffect(() => state.subscribe(), [state]);
  useEffect(() => state.setParams(params), [state, params]);
  useLoadWithRetryPrompt(state.loadFailureFlag, state.refresh);
  useRateHistoryStateOnWideScreen(state.prices);
  useRedirectToNotFound(state.isNotFound);

  // Remember the exchange in progress, so that the form can show its result. `exchangeAttempts.open` becomes
  // `undefined` as soon as the exchange has finished.
  const sentQuote = useRef<ExchangeQuote>(undefined);
  sentQuote.current = root.exchangeAttempts.open ?? sentQuote.current;
  useShowExchangeResult(sentQuote.current);

  const save = () => appNavigation.saveInRoute(state.params);
  useSaveDraft(save);
  const promptCrypto = (isSourceRequested: boolean) => {
    const canSwap = isSourceRequested || state.isSwapCurrenciesEnabled;
    save();
    appNavigation.open("PromptCryptoToExchange", {
      ...state.params,
      isSourceRequested,
      disabledCrypto: canSwap ? undefined : state.walletFrom?.currency,
    });
  };
  return {
    state,
    onCurrencyFromPress: () => promptCrypto(true),
    onCurrencyToPress: () => promptCrypto(false),
    onCurrenciesSwap: () => {
      state.swapCurrencies();
      save();
    },
    onSubmit: async () => {
      const quote = await state.submit();
      if (quote) {
        save();
        appNavigation.open("PromptConfirmationForExchange", quote);
      }
    },
  };
}
