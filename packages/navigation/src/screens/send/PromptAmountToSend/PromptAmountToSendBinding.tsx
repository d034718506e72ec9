import { observer } from "mobx-react-lite";
import { SendCryptoModal } from "ui";
import type { ScreenProps } from "../../../appNavigation";
import { SendAmountInput, useWithdrawalStep } from "../form";

/** Lets the user enter the amount of a withdrawal. */
export const PromptAmountToSendBinding = observer(function PromptAmountToSendBinding(
  screen: ScreenProps<"PromptAmountToSend">,
) {
  const { state, errors, isEditable, onSubmit } = useWithdrawalStep(screen, ({ isFeeFixed }) =>
    isFeeFixed ? "PromptConfirmationToSendCrypto" : "PromptCommissionForSending",
  );
  return (
    <SendCryptoModal
      keyboardAvoiding
      stepCurrent={2}
      stepTotal={3}
      isEditable={isEditable}
      disabled={!state.isLoaded || errors.first !== undefined}
      isLoading={state.isSubmitting}
      onSubmit={onSubmit}
    >
      <SendAmountInput state={state} autoFocus />
    </SendCryptoModal>
  );
});
