import { useRoot } from "core";
import { useCallback, useEffect, useState } from "react";
import { useLoadWhenReady, useRetryAfterTimeout } from "../../../loading";
import { useRedirectToNotFoundIfNoWalletWithId } from "../../../way";
import { PromptOutputAddressBindingState, type SendRouteParams } from "./PromptOutputAddressBindingState";

/** The withdrawal that the route of a step describes. For observing views. */
export function usePromptOutputAddressBindingState(
  params: SendRouteParams,
  { withLowestFee = false } = {},
): PromptOutputAddressBindingState {
  const root = useRoot();
  const [state] = useState(() => new PromptOutputAddressBindingState(root, params, withLowestFee));
  useEffect(() => state.subscribe(), [state]);
  useEffect(() => state.setParams(params), [state, params]);
  useLoadWhenReady(useCallback(() => void state.refresh(), [state]));
  useRetryAfterTimeout(state.timeoutFlag, state.refresh);
  useRedirectToNotFoundIfNoWalletWithId(params.walletId);
  return state;
}
