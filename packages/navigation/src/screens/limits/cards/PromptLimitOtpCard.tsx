/*
 * Three cards ask for the code of a new limit, a changed limit and a removal. Each combines a
 * confirmation hook with its own way back and renders the result in the same frame. After a change
 * they all go through `useShowChanged`, which reloads the lists before it moves on.
 */
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { type ComponentProps, useContext } from "react";
import { useWay } from "../../../way";
import { type LimitRemoval, type NewLimit, useCreateLimitWithOtp, useDeleteLimitWithOtp } from "../changes";
import { LimitCode } from "../parts/LimitCode";
import { CardFrame } from "./LimitCard";
import { LimitLists, useShowChanged, useShowWallet } from "./limitLists";

export const PromptNewLimitOtpCard = observer(function PromptNewLimitOtpCard(change: NewLimit) {
  const { walletStore } = useRoot();
  const way = useWay();
  const confirmation = useCreateLimitWithOtp(change, useShowChanged());
  const { walletId, period } = change;
  const currency = walletStore.getWalletById(walletId)?.currency;
  // Going back opens the form again for the same wallet and period. That step needs a currency, so
  // if the wallet isn't in the store, the card goes back one step instead.
  return (
    <CodeCard
      {...confirmation}
      onBack={() => (currency ? way.open("PromptNewLimit", { walletId, currency, period }) : way.back())}
    />
  );
});

export const PromptLimitOtpCard = observer(function PromptLimitOtpCard(change: NewLimit) {
  const way = useWay();
  return <CodeCard {...useCreateLimitWithOtp(change, useShowChanged())} onBack={way.back} />;
});

/**
 * The removal knows only the limit's ID, so the way back looks the limit up in the lists to find
 * its wallet. An ID that isn't found leads to `ListLimits`.
 */
export const PromptLimitRemovalOtpCard = observer(function PromptLimitRemovalOtpCard(removal: LimitRemoval) {
  const { getLimit } = useContext(LimitLists);
  const showWallet = useShowWallet();
  const showChanged = useShowChanged();
  // With `undefined` there is no wallet to show, so a confirmed removal reloads the lists and ends
  // at `ListLimits`, not at the wallet's limits.
  const confirmation = useDeleteLimitWithOtp(removal, () => showChanged(undefined));
  return <CodeCard {...confirmation} onBack={() => showWallet(getLimit(removal.limitId))} />;
});

/**
 * It takes exactly the props of `LimitCode` and adds only the frame, so the three cards look the
 * same.
 */
const CodeCard = observer(function CodeCard(props: ComponentProps<typeof LimitCode>) {
  return (
    <CardFrame>
      <LimitCode {...props} />
    </CardFrame>
  );
});
