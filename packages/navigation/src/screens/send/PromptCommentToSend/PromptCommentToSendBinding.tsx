/*
 * Edits only the comment, on a form state built from the route parameters. The input is focused
 * when the screen gains focus, and `useSaveDraft` writes the unfinished text back to the route.
 */
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import type { TextInput } from "react-native";
import { SendCryptoModal, useFocusInputOnNavigationFocus } from "ui";
import { type ScreenProps, useAppNavigation, useSaveDraft } from "../../../appNavigation";
import { LgSendCommentInput, usePromptOutputAddressBindingState } from "../form";

/** Lets the user change the comment of a withdrawal. */
export const PromptCommentToSendBinding = observer(function PromptCommentToSendBinding({
  route: { params },
}: ScreenProps<"PromptCommentToSend">) {
  const state = usePromptOutputAddressBindingState(params);
  const appNavigation = useAppNavigation();
  const field = useRef<TextInput>(null);
  useFocusInputOnNavigationFocus(field);
  useSaveDraft(() => appNavigation.saveInRoute(state.draft));
  return (
    <SendCryptoModal
      isEditable
      keyboardAvoiding
      onSubmit={() => {
        // Spreading the route's `params` first means that only the comment changes for the
        // confirmation. Other differences in the form state are not passed on.
        const { comment } = state.params;
        appNavigation.backWith("PromptConfirmationToSendCrypto", { ...params, comment });
      }}
    >
      <LgSendCommentInput ref={field} state={state} />
    </SendCryptoModal>
  );
});
