/*
 * Asks for the one-time code that confirms the deletion of the account. useAccountDeletion
 * supplies the options of the request, useConfirmedChange turns them into the state and handlers
 * of the prompt, and SubmitOtpScreen draws these as a modal or a card, depending on the width.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useIsDimensions } from "ui";
import { closeScreen, type PhoneScreenProps, useConfirmedChange } from "../../../helpers";
import { CARD, MODAL, SubmitOtpScreen } from "../../../helpers/SubmitOtp";
import { useAccountDeletion } from "./useAccountDeletion";

export const PromptOtpToDeleteAccountBinding = observer(function PromptOtpToDeleteAccountBinding(
  screen: PhoneScreenProps<"PromptOtpToDeleteAccount">,
) {
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  // The two flags are taken out by name so that the spread below doesn't hand them to
  // SubmitOtpScreen.
  const {
    isSending: _,
    isUnanswered: __,
    ...prompt
  } = useConfirmedChange({
    method: "accounts.delete",
    ...useAccountDeletion(),
  });
  return (
    <SubmitOtpScreen
      {...prompt}
      layout={isWide ? MODAL : CARD}
      titleText={strings["promptOtpToDeleteAccount.title"]}
      onCancel={() => closeScreen(screen)}
    />
  );
});
