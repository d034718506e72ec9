/*
 * Shows step 3 of 3 of the send form, with different fee controls for wide and narrow windows.
 * `useWithdrawalStep` supplies the form state, the errors and the submit handler, and the screen
 * only decides where the finished step leads.
 */
import { observer } from "mobx-react-lite";
import { SendCryptoModal, useIsDimensions } from "ui";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { FeeControls, FeeSelector, useWithdrawalStep } from "../form";
import { LgSendCommissionHeader } from "./LgSendCommissionHeader";

/** Lets the user choose the network fee. */
export const PromptCommissionForSendingBinding = observer(function PromptCommissionForSendingBinding(
  screen: ScreenProps<"PromptCommissionForSending">,
) {
  const appNavigation = useAppNavigation();
  // The callback gets the parameters for the confirmation. Of the errors, `total` has precedence,
  // and `first` is shown only if there is no total error.
  const { state, errors, isEditable, onSubmit } = useWithdrawalStep(screen, (next) =>
    appNavigation.open("PromptConfirmationToSendCrypto", next),
  );
  return (
    <SendCryptoModal
      stepCurrent={3}
      stepTotal={3}
      isEditable={isEditable}
      error={errors.total ?? errors.first}
      disabled={!state.isLoaded}
      isLoading={state.isSubmitting}
      getHasNoCommission={() => state.hasNoCommission}
      onSubmit={onSubmit}
    >
      {useIsDimensions("lg") ? (
        <>
          <LgSendCommissionHeader state={state} onBackPress={appNavigation.back} />
          <FeeSelector state={state} />
        </>
      ) : (
        <FeeControls state={state} />
      )}
    </SendCryptoModal>
  );
});
