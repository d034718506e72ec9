/*
 * Renders the fee step for both layouts. `useSendStep` provides the form state, the errors and the
 * submit handler, and is told that the confirmation comes next. Whether `onBack` is given decides
 * the layout: with it come the header and `FeeChoice`, without it `FeeBlock`.
 */
import { observer } from "mobx-react-lite";
import { SendCryptoModal } from "ui";
import type { PhoneScreenProps, WidePageProps } from "../../../way";
import { FeeBlock, FeeChoice, useSendStep } from "../form";
import { LgSendCommissionHeader } from "./LgSendCommissionHeader";

interface Props {
  screen: PhoneScreenProps<"PromptCommissionForSending"> | WidePageProps<"PromptCommissionForSending">;
  /** The way back that the wide layout shows. */
  onBack?: () => void;
}

/** Lets the user choose what the network gets. */
export const PromptCommissionForSendingContainer = observer(function PromptCommissionForSendingContainer({
  screen,
  onBack,
}: Props) {
  // Submitting stays disabled until the state is loaded, so that nobody goes on with a fee that
  // isn't there yet.
  const { state, errors, isEditable, onSubmit } = useSendStep(screen, () => "PromptConfirmationToSendCrypto");
  return (
    <SendCryptoModal
      stepCurrent={3}
      stepTotal={3}
      isEditable={isEditable}
      error={errors.first}
      disabled={!state.isLoaded}
      isLoading={state.isSubmitting}
      getHasNoCommission={() => state.hasNoCommission}
      onSubmit={onSubmit}
    >
      {onBack ? (
        <>
          <LgSendCommissionHeader state={state} onBackPress={onBack} />
          <FeeChoice state={state} />
        </>
      ) : (
        <FeeBlock state={state} />
      )}
    </SendCryptoModal>
  );
});
