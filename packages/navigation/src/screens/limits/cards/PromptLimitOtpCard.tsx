import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { OpenedByLink } from "../../../helpers";
import { type LimitRemoval, type NewLimit, useCreateLimitWithOtp, useDeleteLimitWithOtp } from "../changes";
import { LimitCode } from "../parts/LimitCode";
import { CardFrame } from "./LimitCard";
import { type LimitSteps, showWallet } from "./LimitSteps";

interface ChangeProps {
  change: NewLimit;
  /** There is no limit yet for that period. */
  isNew?: boolean;
  steps: LimitSteps;
}

/** Links lead to the page, never to this card. */
export const PromptLimitOtpCard = observer(function PromptLimitOtpCard(props: ChangeProps) {
  return (
    <OpenedByLink value={false}>
      <ChangeCode {...props} />
    </OpenedByLink>
  );
});

export const PromptLimitRemovalOtpCard = observer(function PromptLimitRemovalOtpCard(props: RemovalProps) {
  return (
    <OpenedByLink value={false}>
      <RemovalCode {...props} />
    </OpenedByLink>
  );
});

const ChangeCode = observer(function ChangeCode({ change, isNew = false, steps }: ChangeProps) {
  const { walletStore } = useRoot();
  const { walletId, period } = change;
  const confirmation = useCreateLimitWithOtp(change, (created) => {
    steps.refresh();
    showWallet(steps, created);
  });
  const goBack = () => {
    const currency = walletStore.getWalletById(walletId)?.currency;
    if (isNew && currency) {
      steps.open("PromptNewLimit", { walletId, currency, period });
    } else {
      steps.open("ShowLimit", { walletId, period });
    }
  };
  return <CodeCard {...confirmation} onBack={goBack} />;
});

interface RemovalProps {
  removal: LimitRemoval;
  steps: LimitSteps;
}

const RemovalCode = observer(function RemovalCode({ removal, steps }: RemovalProps) {
  const confirmation = useDeleteLimitWithOtp(removal, () => {
    steps.refresh();
    steps.close();
  });
  return <CodeCard {...confirmation} onBack={() => showWallet(steps, steps.getLimit(removal.limitId))} />;
});

const CodeCard = observer(function CodeCard(props: ComponentProps<typeof LimitCode>) {
  return (
    <CardFrame>
      <LimitCode {...props} />
    </CardFrame>
  );
});
