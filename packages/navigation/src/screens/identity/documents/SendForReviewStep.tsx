/*
 * Holds back sending until the user has ticked the terms. The checkbox sets the local flag that
 * enables the button, and a press starts the request, which ends either in the caller's callback
 * or in an error message.
 */
import { showError, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Button, ButtonVariant } from "ui";
import { useOneTaskAtATime } from "../../../parts";
import type { AccountVerificationBindingState } from "../verification";
import { TermsCheckbox } from "./TermsCheckbox";

interface Props {
  state: Pick<AccountVerificationBindingState, "sendToReview">;
  onSent: () => void;
  testID: string;
}

/** Lets the user accept the terms, and then send everything for review. */
export const SendForReviewStep = observer(function SendForReviewStep({ state, onSent, testID }: Props) {
  const root = useRoot();
  const strings = useStrings();
  // Lives only as long as the component is mounted, so the user has to agree again after coming
  // back.
  const [isAgreed, setAgreed] = useState(false);
  // Success is reported only after the server's answer. If the request fails, the step stays as it
  // is, with the terms still ticked.
  const [send, isSending] = useOneTaskAtATime(async () => {
    const answer = await state.sendToReview();
    if (answer.success) {
      onSent();
    } else if (answer.left) {
      showError(root, answer.left);
    }
  });
  return (
    <>
      <TermsCheckbox
        testID="checbox_document"
        label={strings["profileSettingsScreen.verification.documents.term"]}
        isChecked={isAgreed}
        onPress={() => setAgreed(!isAgreed)}
      />
      <Button
        testID={testID}
        variant={ButtonVariant.Primary}
        title={strings["feedbackModalScreen.submitButton"]}
        disabled={!isAgreed}
        isLoading={isSending || root.accountDocumentManager.isUploading}
        onPress={() => void send()}
      />
    </>
  );
});
