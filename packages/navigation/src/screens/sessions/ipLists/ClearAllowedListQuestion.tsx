/*
 * Asks whether to empty the allowed list. It sends nothing itself: the parent owns the request and
 * passes in its progress and the handlers for both answers.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { ChangeQuestion } from "../../../helpers";

interface Props {
  isSending: boolean;
  onConfirm: () => void;
  onBack: () => void;
}

/** Fills the phone's sheet and the wide card. */
export const ClearAllowedListQuestion = observer(function ClearAllowedListQuestion(props: Props) {
  const strings = useStrings();
  return (
    <ChangeQuestion
      {...props}
      yes={{ title: strings["cleanWhiteListModal.confirm"] }}
      no={{ title: strings["cleanWhiteListModal.cancel"] }}
    />
  );
});
