import { useRoot } from "core";
import { useCardState } from "../../../appNavigation";
import { useRetryUntilLoaded } from "../../../loading";
import { AccountDataRequestHelperImpl } from "../accountData";
import { AccountVerificationBindingState } from "./AccountVerificationBindingState";

/** Returns the state of the verification, and keeps it up to date while the screen is in view. */
export function useAccountVerificationBindingState(): AccountVerificationBindingState {
  const root = useRoot();
  const state = useCardState(
    "verification",
    () => new AccountVerificationBindingState(root, new AccountDataRequestHelperImpl(root)),
  );
  useRetryUntilLoaded(state.refresh);
  return state;
}
