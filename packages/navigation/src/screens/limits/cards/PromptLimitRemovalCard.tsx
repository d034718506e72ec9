/*
 * The card asks the user to confirm a removal and submits it. If a code is needed, it opens the
 * code step with the same removal; otherwise it reloads the lists and shows the wallet's limits.
 * Both the header and the question offer the same way back.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useContext } from "react";
import { useWay } from "../../../way";
import { type LimitRemoval, useDeleteLimit } from "../changes";
import { getRemovalTitle, LimitRemovalQuestion } from "../parts/LimitRemovalQuestion";
import { LimitCard } from "./LimitCard";
import { LimitLists, useShowChanged, useShowWallet } from "./limitLists";

export const PromptLimitRemovalCard = observer(function PromptLimitRemovalCard(removal: LimitRemoval) {
  const strings = useStrings();
  const way = useWay();
  // The limit is looked up during render, before it is deleted, so its wallet and period are still
  // at hand afterwards. If it isn't found, both ways out lead to `ListLimits`.
  const limit = useContext(LimitLists).getLimit(removal.limitId);
  const showWallet = useShowWallet();
  const showChanged = useShowChanged();
  const goBack = () => showWallet(limit);
  const { submit, isSending, getError } = useDeleteLimit(
    () => way.open("PromptOtpToLimitRemoval", removal),
    () => showChanged(limit),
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
