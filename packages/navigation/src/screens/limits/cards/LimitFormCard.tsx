/*
 * The card joins the state of `useLimitForm` with the `LimitForm` view, for new and existing
 * limits alike. If a change needs a code, it opens the step given in `codeStep`. Otherwise the
 * card ends with `useShowChanged`, which reloads the lists and leads to the wallet's limits.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useWay } from "../../../way";
import { useLimitForm } from "../changes";
import { LimitForm, type LimitFormTexts } from "../parts/LimitForm";
import { LimitCard } from "./LimitCard";
import { LimitSkeleton } from "./LimitSkeleton";
import { useShowChanged } from "./limitLists";

interface Props extends LimitFormTexts {
  walletId: string;
  /** Lets the user choose the period of a wallet's first limit. */
  isPeriodOpen?: boolean;
  codeStep: "PromptOtpToLimitCreate" | "PromptOtpToLimitUpdate";
}

/** The value of a limit, whether there was one or not. */
export const LimitFormCard = observer(function LimitFormCard({
  walletId,
  isPeriodOpen = false,
  codeStep,
  ...texts
}: Props) {
  const strings = useStrings();
  const way = useWay();
  // `hasLimits` is split off because only the period tabs depend on it. The rest goes to
  // `LimitForm` after `texts`, so it wins where both have the same prop.
  const { hasLimits, ...form } = useLimitForm({
    walletId,
    // The change itself becomes the params of the code step, so that step can submit it without
    // this form.
    onCodeNeeded: (change) => way.open(codeStep, change),
    onDone: useShowChanged(),
  });
  const { crypto } = form;
  // The tabs need both conditions: with `isPeriodOpen` set, a wallet that already has a daily
  // limit still gets no tabs.
  return crypto ? (
    <LimitCard
      title={strings["limitsSettingsScreen.setLimit"]}
      currency={{ code: crypto.code, name: crypto.code }}
    >
      <LimitForm {...texts} {...form} periodTabsShown={isPeriodOpen && !hasLimits} keep={way.keep} />
    </LimitCard>
  ) : (
    <LimitSkeleton />
  );
});
