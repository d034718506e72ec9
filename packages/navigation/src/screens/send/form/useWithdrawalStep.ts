import { useAppNavigation, useSaveDraft } from "../../../appNavigation";
import type { ConfirmationParams, SendRouteParams } from "./PromptOutputAddressBindingState";
import { usePromptOutputAddressBindingState } from "./usePromptOutputAddressBindingState";
import { useSendErrors } from "./useSendErrors";

/**
 * Returns the data and the handlers for a screen that changes one part of the withdrawal. After the change, the user
 * returns to the confirmation if they came from there. Otherwise, `openNextStep` is called. Only use this in observer
 * components.
 */
export function useWithdrawalStep(
  { route: { params } }: { route: { params: SendRouteParams } },
  openNextStep: (next: ConfirmationParams) => void,
) {
  const state = usePromptOutputAddressBindingState(params);
  const errors = useSendErrors(state);
  const appNavigation = useAppNavigation();
  useSaveDraft(() => appNavigation.saveInRoute(state.draft));
  return {
    state,
    errors,
    isEditable: params.isEditable ?? false,
    onSubmit: async () => {
      const next = await state.submit();
      if (next && params.isEditable) {
        appNavigation.backWith("PromptConfirmationToSendCrypto", next);
      } else if (next) {
        appNavigation.saveInRoute(next);
        openNextStep(next);
      }
    },
  };
}
