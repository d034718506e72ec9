import type { OpaqueId } from "api";
import { CANCELLATION_ERROR, error, success } from "common";
import { useRoot } from "core";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { useChangeWithTwoFaState } from "../../../parts";
import { usePromptOutputAddressBindingState } from "../form";
import { createWithdrawal } from "./createWithdrawal";

export type SendConfirmation = ReturnType<typeof useSendConfirmation>;

/**
 * Returns the data and the handlers for confirming a withdrawal, in both layouts. Only use this in observer components.
 */
export function useSendConfirmation({ route: { params } }: ScreenProps<"PromptConfirmationToSendCrypto">) {
  const root = useRoot();
  const { accountStore, flashMessage, layoutHelperState } = root;
  const state = usePromptOutputAddressBindingState(params, { isConfirmation: true });
  const appNavigation = useAppNavigation();
  const edited = () => ({ ...state.params, isEditable: true });
  const attempts = useChangeWithTwoFaState<OpaqueId>({
    onDone(withdrawId) {
      const { currency, amount, addressTo, addressNetwork, addressCurrency } = state.params;
      const shown = { currency, amount, addressTo, addressNetwork, addressCurrency };
      appNavigation.open("PromptOtpToSendCrypto", { withdrawId, ...shown });
    },
  });
  return {
    state,
    feeChangeDisabled: params.feeChangeDisabled ?? false,
    onAddressEdit: () => appNavigation.backWith("PromptOutputAddress", edited()),
    // In wide windows, the user edits the amount and the comment in the form. On the phone, each has a screen of its
    // own.
    onAmountEdit: () =>
      layoutHelperState.isLarge
        ? appNavigation.backWith("PromptOutputAddress", edited())
        : appNavigation.open("PromptAmountToSend", edited()),
    onCommentEdit: () =>
      layoutHelperState.isLarge
        ? appNavigation.backWith("PromptOutputAddress", edited())
        : appNavigation.open("PromptCommentToSend", edited()),
    onMinerFeeEdit: () => appNavigation.open("PromptCommissionForSending", edited()),
    onNetworkEdit: () => appNavigation.open("PromptOutputNetwork", edited()),
    isSubmitting: attempts.isSending,
    onSubmit() {
      if (!accountStore.account?.tfa) {
        appNavigation.open("TwoFaRequired");
        flashMessage.showMessage({ title: "send.enableTwoFABeforeSend", variant: "success" });
        return;
      }
      void attempts.send(async (isStillWanted) => {
        const { fee } = state;
        const withdrawId = await createWithdrawal(root, state, isStillWanted);
        if (state.fee !== fee) {
          // The server demands another fee. Save it in the route, because wide windows replace this page with the one
          // that asks for the code.
          appNavigation.saveInRoute({ fee: state.fee });
        }
        // If there is no withdrawal, report a cancellation instead of an error, because the user has already been told
        // what is wrong.
        return withdrawId === undefined ? error({ kind: CANCELLATION_ERROR }) : success(withdrawId);
      });
    },
  };
}
