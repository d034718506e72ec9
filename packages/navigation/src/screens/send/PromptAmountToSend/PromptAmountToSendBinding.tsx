/*
 * Draws step 2 of 3 of the send form and chooses the step that follows. `useWithdrawalStep`
 * supplies the state, the errors and the submit handler, and hands the callback the params for the
 * next screen.
 */
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import type { TextInput } from "react-native";
import { SendCryptoModal, useFocusInputOnNavigationFocus } from "ui";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { SendAmountInput, useWithdrawalStep } from "../form";

/** Lets the user enter the amount of a withdrawal. */
export const PromptAmountToSendBinding = observer(function PromptAmountToSendBinding(
  screen: ScreenProps<"PromptAmountToSend">,
) {
  const appNavigation = useAppNavigation();
  const field = useRef<TextInput>(null);
  useFocusInputOnNavigationFocus(field);
  // The callback uses `state` from this same destructuring, so the hook must not call it before it
  // has returned: that would throw a ReferenceError.
  const { state, errors, isEditable, onSubmit } = useWithdrawalStep(screen, (next) => {
    // With a fixed fee there is nothing to choose, so the commission step is skipped and the
    // confirmation is told that the fee can't change.
    if (state.isFeeFixed) {
      appNavigation.open("PromptConfirmationToSendCrypto", { ...next, feeChangeDisabled: true });
    } else {
      appNavigation.open("PromptCommissionForSending", next);
    }
  });
  return (
    <SendCryptoModal
      keyboardAvoiding
      stepCurrent={2}
      stepTotal={3}
      isEditable={isEditable}
      error={errors.first}
      disabled={!state.isLoaded}
      isLoading={state.isSubmitting}
      onSubmit={onSubmit}
    >
      <SendAmountInput ref={field} state={state} isErrorElsewhere />
    </SendCryptoModal>
  );
});
