import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type LimitRemoval, useDeleteLimit } from "../changes";
import { getRemovalTitle, LimitRemovalQuestion } from "../parts/LimitRemovalQuestion";
import { LimitCard } from "./LimitCard";
import { type LimitSteps, showWallet } from "./LimitSteps";

interface Props {
  removal: LimitRemoval;
  steps: LimitSteps;
}

export const PromptLimitRemovalCard = observer(function PromptLimitRemovalCard({ removal, steps }: Props) {
  const strings = useStrings();
  const goBack = () => showWallet(steps, steps.getLimit(removal.limitId));
  const { submit, isSending, getError } = useDeleteLimit(
    () => steps.open("PromptOtpToLimitRemoval", removal),
    () => {
      goBack();
      steps.refresh();
    },
  );
  return (
    <LimitCard title={strings[getRemovalTitle(removal.action)]} onBack={goBack}>
      <LimitRemovalQuestion
        action={removal.action}
        error={getError()}
        isSending={isSending}
        onConfirm={() => void submit(removal)}
        onBack={goBack}
      />
    </LimitCard>
  );
});
