import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { closeScreen, type PhoneScreenProps, QuestionSheet, replaceScreen } from "../../../helpers";
import { useDeleteLimit } from "../changes";
import { getRemovalTitle, LimitRemovalQuestion } from "../parts/LimitRemovalQuestion";
import { goOnToLimits } from "../steps";

export const PromptLimitRemovalBinding = observer(function PromptLimitRemovalBinding(
  screen: PhoneScreenProps<"PromptLimitRemoval">,
) {
  const {
    navigation,
    route: { params: removal },
  } = screen;
  const strings = useStrings();
  const { submit, isSending, getError } = useDeleteLimit(
    () => replaceScreen(navigation, "PromptOtpToLimitRemoval", removal),
    () => goOnToLimits(navigation),
  );
  const close = () => closeScreen(screen, "ListLimits");
  return (
    <QuestionSheet title={strings[getRemovalTitle(removal.action)]} onClose={close}>
      <LimitRemovalQuestion
        action={removal.action}
        error={getError()}
        isSending={isSending}
        onConfirm={() => void submit(removal)}
        onBack={close}
      />
    </QuestionSheet>
  );
});
