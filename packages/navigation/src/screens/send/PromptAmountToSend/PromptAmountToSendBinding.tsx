import { observer } from "mobx-react-lite";
import { EXTRA_BOTTOM_OFFSET, SafeAreaInset, SendCryptoModal } from "ui";
import { type PhoneScreenProps, useKeepTyped, useStackNavigateBack } from "../../../helpers";
import { SendAmountInput, usePromptOutputAddressBindingState, useSendErrors } from "../form";

/** Changes the amount of a withdrawal. */
export const PromptAmountToSendBinding = observer(function PromptAmountToSendBinding({
  navigation,
  route: { params },
}: PhoneScreenProps<"PromptAmountToSend">) {
  const state = usePromptOutputAddressBindingState(params);
  const errors = useSendErrors(state);
  const navigateBack = useStackNavigateBack(navigation);
  useKeepTyped(() => navigation.setParams(state.params));
  const submit = async () => {
    const next = await state.submit();
    if (!next || !navigation.isFocused()) {
      return;
    }
    if (params.isEditable) {
      navigateBack("PromptConfirmationToSendCrypto", next);
    } else {
      navigation.setParams(next);
      navigation.navigate(
        state.isFeeFixed ? "PromptConfirmationToSendCrypto" : "PromptCommissionForSending",
        next,
      );
    }
  };
  return (
    <SendCryptoModal
      keyboardAvoiding
      insets={SafeAreaInset.BOTTOM}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
      stepCurrent={2}
      stepTotal={3}
      isEditable={params.isEditable ?? false}
      disabled={!state.isLoaded || state.isSubmitting || errors.first !== undefined}
      onSubmit={submit}
    >
      <SendAmountInput state={state} autoFocus />
    </SendCryptoModal>
  );
});
