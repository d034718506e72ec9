import { useRoot } from "core";
import { type PhoneScreenProps, useCanOpen, useStackNavigateBack, type WidePageProps } from "../../../way";
import { usePromptOutputAddressBindingState } from "../form";

export type SendConfirmation = ReturnType<typeof useSendConfirmation>;

/** The withdrawal as it will be, in either layout. For observing views. */
export function useSendConfirmation({
  navigation,
  route: { params },
}: PhoneScreenProps<"PromptConfirmationToSendCrypto"> | WidePageProps<"PromptConfirmationToSendCrypto">) {
  const { accountStore, flashMessage, withdrawalAttempts } = useRoot();
  const state = usePromptOutputAddressBindingState(params);
  const navigateBack = useStackNavigateBack(navigation);
  const canOpen = useCanOpen();
  const edited = () => ({ ...state.params, feeChangeDisabled: params.feeChangeDisabled, isEditable: true });
  return {
    state,
    feeChangeDisabled: params.feeChangeDisabled ?? false,
    onAddressEdit: () => navigateBack("PromptOutputAddress", edited()),
    onAmountEdit: () =>
      canOpen("PromptAmountToSend")
        ? navigation.navigate("PromptAmountToSend", edited())
        : navigateBack("PromptOutputAddress", edited()),
    onCommentEdit: () =>
      canOpen("PromptCommentToSend")
        ? navigation.navigate("PromptCommentToSend", edited())
        : navigateBack("PromptOutputAddress", edited()),
    onMinerFeeEdit: () => navigation.navigate("PromptCommissionForSending", edited()),
    onNetworkEdit: () => navigation.navigate("PromptOutputNetwork", edited()),
    onSubmit: async () => {
      if (!accountStore.account?.tfa) {
        if (canOpen("TwoFaRequired")) {
          navigation.navigate("TwoFaRequired");
        }
        flashMessage.showMessage({ title: "send.enableTwoFABeforeSend", variant: "success" });
        return;
      }
      const withdrawId = withdrawalAttempts.findOpen(state.params) ?? (await state.create());
      const { currency, amount, addressTo } = state.params;
      if (withdrawId !== undefined && navigation.isFocused()) {
        navigation.navigate("PromptOtpToSendCrypto", { withdrawId, currency, amount, addressTo });
      }
    },
  };
}
