import { type RouteParams, useRoot } from "core";
import { useCallback, useState } from "react";
import { useLoadWhenReady, useRetryAfterTimeout } from "../../../loading";
import { useKeepTyped, useRedirectToNotFound, useWay } from "../../../way";
import { GeneratePayMeLinkBindingState } from "./GeneratePayMeLinkBindingState";

/** The link of the address that the route names. For observing views. */
export function useGeneratePayMeLink({
  address = "",
  currency = "",
  amount,
  typed,
}: RouteParams<"GENERATE_PAY_ME_LINK_ROUTE"> = {}): GeneratePayMeLinkBindingState {
  const root = useRoot();
  const way = useWay();
  const [state] = useState(() => new GeneratePayMeLinkBindingState(root, address, currency, amount, typed));
  useKeepTyped(() => way.keep({ typed: state.typed }));
  useLoadWhenReady(useCallback(() => void state.refresh(), [state]));
  useRetryAfterTimeout(state.timeoutFlag, state.refresh);
  useRedirectToNotFound(state.isOwnAddress === false);
  return state;
}
