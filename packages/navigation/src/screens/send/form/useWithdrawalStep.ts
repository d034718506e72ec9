import { useAppNavigation, useSaveDraft } from "../../../appNavigation";
import type { PromptOutputAddressBindingState, SendRouteParams } from "./PromptOutputAddressBindingState";
import { usePromptOutputAddressBindingState } from "./usePromptOutputAddressBindingState";
import { useSendErrors } from "./useSendErrors";

type NextStep = "PromptCommissionForSending" | "PromptConfirmationToSendCrypto";

/**
 * Returns the data and the handlers for a screen that changes one part of the withdrawal. After the change, the user
 * returns to the confirmation if they came from there, and otherwise continues to the next step. Only use this in
 * observer components.
 */
export function useWithdrawalStep(
  { route: { params } }: { route: { params: SendRouteParams } },
  getNextStep: (state: PromptOutputAddressBindingState) => NextStep,
) {
  const state = usePromptOutputAddressBindingState(params);
  const errors = useSendErrors(state);
  const way = useAppNavigation();
  useSaveDraft(() => way.saveInRoute(state.params));
  return {
    state,
    errors,
    isEditable: params.isEditable ?? false,
    onSubmit: async () => {
      const next = await state.submit();
      if (next && params.isEditable) {
        way.backWith("PromptConfirmationToSendCrypto", next);
      } else if (next) {
        way.saveInRoute(next);
        way.open(getNextStep(state), next);
      }
    },
  };
}
