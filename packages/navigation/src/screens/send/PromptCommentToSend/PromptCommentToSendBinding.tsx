import { observer } from "mobx-react-lite";
import { SendCryptoModal } from "ui";
import { type ScreenProps, useAppNavigation, useSaveDraft } from "../../../appNavigation";
import { LgSendCommentInput, usePromptOutputAddressBindingState } from "../form";

/** Lets the user change the comment of a withdrawal. */
export const PromptCommentToSendBinding = observer(function PromptCommentToSendBinding({
  route: { params },
}: ScreenProps<"PromptCommentToSend">) {
  const state = usePromptOutputAddressBindingState(params);
  const appNavigation = useAppNavigation();
  useSaveDraft(() => appNavigation.saveInRoute(state.draft));
  return (
    <SendCryptoModal
      isEditable
      keyboardAvoiding
      onSubmit={() => {
        const { comment, commentOf } = state.params;
        appNavigation.backWith("PromptConfirmationToSendCrypto", { ...params, comment, commentOf });
      }}
    >
      <LgSendCommentInput state={state} autoFocus />
    </SendCryptoModal>
  );
});
