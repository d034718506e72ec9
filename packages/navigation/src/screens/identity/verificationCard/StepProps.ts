import type { AccountVerificationBindingState } from "../verification";

/** Every step shows what the card has loaded: none starts with nothing. */
export interface StepProps {
  state: AccountVerificationBindingState;
}
