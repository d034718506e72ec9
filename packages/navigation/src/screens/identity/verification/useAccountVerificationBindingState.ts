import { useRoot } from "core";
import { usePageLevelState } from "../../../appNavigation";
import { useRetryUntilLoaded } from "../../../loading";
import { AccountDataRequestHelperImpl } from "../accountData";
import { AccountVerificationBindingState } from "./AccountVerificationBindingState";

/**
 * Returns the state of the verification, which all views of a page share, and keeps it up to date while the page is in
 * view.
 */
export function useAccountVerificationBindingState(): AccountVerificationBindingState {
  const root = useRoot();
  const state = usePageLevelState(
    "verification",
    () => new AccountVerificationBindingState(root, new AccountDataRequestHelperImpl(root)),
  );
  useRetryUntilLoaded(state.refresh);
  return state;
}
