/*
 * Creates the form state for a route, keeps the two in step, and turns presses into state changes
 * and navigation. Route parameters flow into the state, and the state's own parameters are saved
 * back before another screen opens.
 */
import { useRoot } from "core";
import { useEffect, useState } from "react";
import {
  type ScreenProps,
  useAppNavigation,
  useRedirectToNotFound,
  useSaveDraft,
} from "../../../appNavigation";
import { useLoadWithRetryPrompt } from "../../../loading";
import { useOneTaskAtATime, useRateHistoryStateOnWideScreen } from "../../../parts";
import { ExchangeFormBindingState } from "./ExchangeFormBindingState";

export type ExchangeForm = ReturnType<typeof usePromptExchangeReceiptContainer>;

/** Returns the data and the handlers for the exchange form, in both layouts. Only use this in observer components. */
export function usePromptExchangeReceiptContainer({
  route: { params },
}: ScreenProps<"PromptExchangeReceipt">) {
  const root = useRoot();
  const appNavigation = useAppNavigation();
  // The initializer runs once per mounted screen. Later parameters arrive through setParams below,
  // so typed values aren't lost to a new state.
  const [state] = useState(() => new ExchangeFormBindingState(root, params));
  useEffect(() => state.subscribe(), [state]);
  useEffect(() => state.setParams(params), [state, params]);
  useLoadWithRetryPrompt(state.loadFailureFlag, state.refresh);
  useRateHistoryStateOnWideScreen(state.prices);
  useRedirectToNotFound(state.isNotFound);

  const save = () => appNavigation.saveInRoute(state.params);
  useSaveDraft(save);
  const promptCrypto = (isSourceRequested: boolean) => {
    // Only when the target is being chosen and swapping is disabled is the current source currency
    // blocked.
    const canSwap = isSourceRequested || state.isSwapCurrenciesEnabled;
    save();
    appNavigation.open("PromptCryptoToExchange", {
      ...state.params,
      isSourceRequested,
      disabledCrypto: canSwap ? undefined : state.walletFrom?.currency,
    });
  };
  const [onSubmit, isSubmitting] = useOneTaskAtATime(async () => {
    // Without a quote, the user stays on the form.
    const quote = await state.submit();
    if (quote) {
      save();
      appNavigation.open("PromptConfirmationForExchange", quote);
    }
  });
  return {
    state,
    isSubmitting,
    onSubmit,
    onCurrencyFromPress: () => promptCrypto(true),
    onCurrencyToPress: () => promptCrypto(false),
    onCurrenciesSwap: () => {
      // The swap comes first, because save stores the parameters as they are at that moment.
      state.swapCurrencies();
      save();
    },
  };
}
