import { useRoot } from "core";
import { useCallback, useState } from "react";
import { useLoadWhenReady, useRetryAfterTimeout } from "../../../loading";
import {
  type PhoneScreenProps,
  useRedirectToNotFoundIfForeignAddress,
  type WidePageProps,
} from "../../../way";
import { GeneratePayMeLinkBindingState } from "./GeneratePayMeLinkBindingState";

/** The link of the address that the route names. For observing views. */
export function useGeneratePayMeLink({
  route,
}:
  | PhoneScreenProps<"GeneratePayMeLink">
  | WidePageProps<"GeneratePayMeLink">): GeneratePayMeLinkBindingState {
  const root = useRoot();
  const { address = "", currency = "", amount } = route.params ?? {};
  const [state] = useState(() => new GeneratePayMeLinkBindingState(root, address, currency, amount));
  useLoadWhenReady(
    useCallback(() => {
      void root.walletStore.refreshWallets();
      void state.refresh();
    }, [root, state]),
  );
  useRetryAfterTimeout(state, state.refresh);
  useRedirectToNotFoundIfForeignAddress(address);
  return state;
}
