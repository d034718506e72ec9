import { useStrings, type WalletLimitPeriod } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useWay } from "../../../way";
import { LimitInfo } from "../figures";
import { SetLimitTabs } from "../parts/SetLimitTabs";
import { createLimitActions } from "../steps";
import { useWalletLimits } from "../useWalletLimits";
import { LimitCard } from "./LimitCard";
import { LimitSkeleton } from "./LimitSkeleton";

interface Props {
  walletId: string;
  /** Shows first. */
  period: WalletLimitPeriod;
}

export const ShowLimitCard = observer(function ShowLimitCard({ walletId, period }: Props) {
  const strings = useStrings();
  const way = useWay();
  const state = useWalletLimits(walletId);
  const [shown, setShown] = useState(period);
  const { currency } = state;
  if (!currency || !state.isLoaded) {
    return <LimitSkeleton />;
  }
  return (
    <LimitCard title={strings["limitsSettingsScreen.limitOF"]} currency={currency}>
      <SetLimitTabs period={shown} onTabPress={setShown} />
      <LimitInfo
        period={shown}
        currency={currency}
        limit={state.getActiveLimit(shown)}
        newLimit={state.getWaitingForActivationLimit(shown)}
        actions={createLimitActions({ walletId, currency: currency.code }, way.open)}
      />
    </LimitCard>
  );
});
