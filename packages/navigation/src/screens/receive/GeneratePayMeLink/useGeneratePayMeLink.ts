import { type RouteParams, useRoot } from "core";
import { useState } from "react";
import { useRedirectToNotFound } from "../../../appNavigation";
import { useLoadWithRetryPrompt } from "../../../loading";
import { GeneratePayMeLinkBindingState } from "./GeneratePayMeLinkBindingState";

/** The view model for the pay-me link of the address in the route. Only use this in observer components. */
export function useGeneratePayMeLink({
  address = "",
  currency = "",
  amount,
}: RouteParams<"GENERATE_PAY_ME_LINK_ROUTE"> = {}): GeneratePayMeLinkBindingState {
  const root = useRoot();
  const [state] = useState(() => new GeneratePayMeLinkBindingState(root, address, currency, amount));
  useLoadWithRetryPrompt(state.loadFailureFlag, state.refresh);
  useRedirectToNotFound(state.isOwnAddress === false);
  return state;
}
