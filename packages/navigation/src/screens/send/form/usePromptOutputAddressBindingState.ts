/*
 * Creates one view model for each mounted screen and keeps it in step with the route, the
 * subscription and the retry prompt.
 */
import { useRoot } from "core";
import { useEffect, useState } from "react";
import { useRedirectToNotFoundIfNoWalletWithId } from "../../../appNavigation";
import { useLoadWithRetryPrompt } from "../../../loading";
import { PromptOutputAddressBindingState, type SendRouteParams } from "./PromptOutputAddressBindingState";

/** The view model for the withdrawal that a route describes. Only use this in observer components. */
export function usePromptOutputAddressBindingState(
  params: SendRouteParams,
  { isConfirmation = false } = {},
): PromptOutputAddressBindingState {
  const root = useRoot();
  // The initializer only runs on the first render, so later `params` reach the state through
  // `setParams` below.
  const [state] = useState(() => new PromptOutputAddressBindingState(root, params));
  // A confirmation isn't subscribed and has its own refresh method for retries.
  useEffect(() => (isConfirmation ? undefined : state.subscribe()), [state, isConfirmation]);
  useEffect(() => state.setParams(params), [state, params]);
  useLoadWithRetryPrompt(state.loadFailureFlag, isConfirmation ? state.refreshConfirmation : state.refresh);
  useRedirectToNotFoundIfNoWalletWithId(params.walletId);
  return state;
}
