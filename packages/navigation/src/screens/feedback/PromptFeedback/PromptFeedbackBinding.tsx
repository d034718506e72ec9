import { showError, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useOneAtATime } from "../../../parts";
import { closeScreen, type PhoneScreenProps, useKeepTyped } from "../../../way";
import { FeedbackModalBindingState } from "./FeedbackModalBindingState";
import { FeedbackModalScreen } from "./FeedbackModalScreen";

/** Asks who doesn't like the app what is wrong. */
export const PromptFeedbackBinding = observer(function PromptFeedbackBinding(
  screen: PhoneScreenProps<"PromptFeedback">,
) {
  const root = useRoot();
  const { navigation, route } = screen;
  const [state] = useState(() => new FeedbackModalBindingState(root, route.params));
  useKeepTyped(() => navigation.setParams(state.typed));
  const close = () => closeScreen(screen);
  const [submit, isSending] = useOneAtATime(async () => {
    const answer = await state.submit(route.params.rating);
    if (answer?.success) {
      root.flashMessage.showMessage({ title: "support.messageSent", variant: "success" });
      close();
    } else if (answer) {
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
      onClose={close}
    />
  );
});
