import { useRoot } from "core";
import { useState } from "react";
import { useLoadUntilThere } from "../../../loading";
import { AccountDataRequestHelperImpl } from "../accountData";
import { AccountVerificationBindingState } from "./AccountVerificationBindingState";

/** One for each screen, kept current while the screen is in view. */
export function useAccountVerificationBindingState(): AccountVerificationBindingState {
  const root = useRoot();
  const [state] = useState(
    () => new AccountVerificationBindingState(root, new AccountDataRequestHelperImpl(root)),
  );
  useLoadUntilThere(state.refresh);
  return state;
}
