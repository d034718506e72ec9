import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { QuestionSheet, type ScreenProps, useWay } from "../../../way";
import { useDeleteLimit } from "../changes";
import { getRemovalTitle, LimitRemovalQuestion } from "../parts/LimitRemovalQuestion";

export const PromptLimitRemovalBinding = observer(function PromptLimitRemovalBinding({
  route: { params: removal },
}: ScreenProps<"PromptLimitRemoval">) {
  const way = useWay();
  const strings = useStrings();
  const { submit, callOff, isSending, getError } = useDeleteLimit(
    () => way.replace("PromptOtpToLimitRemoval", removal),
    // The wallet is still one step back.
    () => way.replace("ListLimits"),
  );
  return (
    <QuestionSheet title={strings[getRemovalTitle(removal.action)]} onCloseStart={callOff} onClose={way.back}>
      <LimitRemovalQuestion
        action={removal.action}
        error={getError()}
        isSending={isSending}
        onConfirm={() => void submit(removal)}
        onBack={way.back}
      />
    </QuestionSheet>
  );
});
