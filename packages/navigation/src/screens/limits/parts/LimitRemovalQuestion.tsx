/*
 * Asks the user to confirm that a limit is deleted or a waiting change is cancelled. Only deletion
 * comes with a warning; the buttons and callbacks are the same for both.
 */
import { LimitRemovalAction, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { ChangeQuestion } from "../../../parts";

/**
 * Returns a text key, not the text, so callers have to look it up in the strings. Any action other
 * than `Delete` counts as cancelling a change.
 */
export function getRemovalTitle(action: LimitRemovalAction) {
  return action === LimitRemovalAction.Delete
    ? "currencyLimitScreen.disableLimit"
    : "currencyLimitScreen.cancelChange";
}

interface Props {
  action: LimitRemovalAction;
  error?: string;
  isSending: boolean;
  onConfirm: () => void;
  onBack: () => void;
}

/** Fills the phone's sheet and the wide card. */
export const LimitRemovalQuestion = observer(function LimitRemovalQuestion({ action, ...question }: Props) {
  const strings = useStrings();
  return (
    <ChangeQuestion
      {...question}
      text={action === LimitRemovalAction.Delete ? strings["currencyLimitScreen.warningLabel"] : undefined}
      yes={{ title: strings["currencyLimitScreen.yesButton"], testID: "disable-submit-btn" }}
      no={{ title: strings["currencyLimitScreen.cancelButton"], testID: "cancel-submit-btn" }}
    />
  );
});
