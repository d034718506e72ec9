import { observer } from "mobx-react-lite";
import { SendCryptoModal } from "ui";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { SendAmountInput, useWithdrawalStep } from "../form";

/** Lets the user enter the amount of a withdrawal. */
export const PromptAmountToSendBinding = observer(function PromptAmountToSendBinding(
  screen: ScreenProps<"PromptAmountToSend">,
) {
  const appNavigation = useAppNavigation();
  const { state, errors, isEditable, onSubmit } = useWithdrawalStep(screen, (next) => {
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
      <SendAmountInput state={state} isErrorElsewhere autoFocus />
    </SendCryptoModal>
  );
});
