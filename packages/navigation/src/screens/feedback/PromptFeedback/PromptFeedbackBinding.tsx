/*
 * Connects the feedback form to its state and sends the result. The rating comes from the route,
 * while the e-mail address and message live in a state object that is created once per mounted
 * screen. A successful answer shows a message and goes back.
 */
import { showError, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { useOneTaskAtATime } from "../../../parts";
import { FeedbackModalBindingState } from "./FeedbackModalBindingState";
import { FeedbackModalScreen } from "./FeedbackModalScreen";

/** Asks users who don't like the app what is wrong. */
export const PromptFeedbackBinding = observer(function PromptFeedbackBinding({
  route: { params },
}: ScreenProps<"PromptFeedback">) {
  const root = useRoot();
  const appNavigation = useAppNavigation();
  const [state] = useState(() => new FeedbackModalBindingState(root));
  const [submit, isSending] = useOneTaskAtATime(async () => {
    const answer = await state.submit(params.rating);
    // `submit` resolves with undefined if the e-mail address is invalid, and then neither branch
    // runs because the field already shows the error.
    if (answer?.success) {
      root.flashMessage.showMessage({ title: "support.messageSent", variant: "success" });
      appNavigation.back();
    } else if (answer) {
      // The screen stays open after a failure, so the typed text isn't lost.
      showError(root, answer.left);
    }
  });
  return (
    <FeedbackModalScreen
      email={state.email}
      emailErrorShown={state.emailErrorShown}
      message={state.message}
      isSending={isSending}
      onEmailChange={state.setEmail}
      onMessageChange={state.setMessage}
      onSubmit={() => void submit()}
      onClose={appNavigation.back}
    />
  );
});
