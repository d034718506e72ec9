/*
 * The card loads the limits of one wallet and shows one period at a time, with tabs to switch
 * between them. The outer component waits for the data and builds the actions, while `Periods`
 * holds the selected tab. Switching tabs only picks other limits from the loaded state and doesn't
 * navigate.
 */
import { useStrings, type WalletLimitPeriod } from "core";
import { observer } from "mobx-react-lite";
import { type ComponentProps, useState } from "react";
import { useAppNavigation } from "../../../appNavigation";
import { LimitInfo } from "../figures";
import { createLimitInfoActions } from "../limitActions";
import { SetLimitTabs } from "../parts/SetLimitTabs";
import type { ShowLimitBindingState } from "../ShowLimit/ShowLimitBindingState";
import { useWalletLimits } from "../useWalletLimits";
import { LimitCard } from "./LimitCard";
import { LimitSkeleton } from "./LimitSkeleton";

interface Props {
  walletId: string;
  /** The period to show first. */
  period: WalletLimitPeriod;
}

export const ShowLimitCard = observer(function ShowLimitCard({ walletId, period }: Props) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const state = useWalletLimits(walletId);
  const { currency } = state;
  // The currency and the limits can arrive in either order, and the card needs both. After this
  // check the currency is known to be defined for the code below.
  if (!currency || !state.isLoaded) {
    return <LimitSkeleton />;
  }
  // The `key` makes `Periods` start afresh when the step opens with another period. Without it, a
  // change from daily to monthly in the params would leave the old tab selected, because
  // `useState` reads its initial value only once.
  return (
    <LimitCard title={strings["limitsSettingsScreen.limitOF"]} currency={currency}>
      <Periods
        key={period}
        first={period}
        state={state}
        currency={currency}
        actions={createLimitInfoActions({ walletId, currency: currency.code }, appNavigation.open)}
      />
    </LimitCard>
  );
});

const Periods = observer(function Periods({
  first,
  state,
  ...info
}: Pick<ComponentProps<typeof LimitInfo>, "currency" | "actions"> & {
  first: WalletLimitPeriod;
  state: ShowLimitBindingState;
}) {
  // This is the user's own choice from here on; it lasts through reloads of the limits as long as
  // the component stays mounted.
  const [period, setPeriod] = useState(first);
  return (
    <>
      <SetLimitTabs period={period} onTabPress={setPeriod} />
      <LimitInfo
        {...info}
        period={period}
        limit={state.getActiveLimit(period)}
        newLimit={state.getWaitingForActivationLimit(period)}
      />
    </>
  );
});
