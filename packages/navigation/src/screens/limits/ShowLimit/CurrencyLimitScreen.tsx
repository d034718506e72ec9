/*
 * The screen shows one `LimitInfo` for the daily period and one for the monthly period, both
 * reading from the same state and sharing the same actions. Until the state is ready, a skeleton
 * takes their place.
 */
import { WalletLimitPeriod } from "core";
import { observer } from "mobx-react-lite";
import { SettingsPage } from "ui";
import { LimitInfo, type LimitInfoActions } from "../figures";
import { CurrencyLimitSkeleton } from "./CurrencyLimitSkeleton";
import type { ShowLimitBindingState } from "./ShowLimitBindingState";

interface Props {
  state: ShowLimitBindingState;
  actions: LimitInfoActions;
}

/** The limits of a wallet, on the phone. */
export const CurrencyLimitScreen = observer(function CurrencyLimitScreen({ state, actions }: Props) {
  // Both checks are needed, because the limits and the currency come from different requests. An
  // empty list of limits counts as loaded: both blocks then appear, with no limit in them.
  const { currency, isLoaded } = state;
  return (
    <SettingsPage>
      {isLoaded && currency ? (
        [WalletLimitPeriod.Daily, WalletLimitPeriod.Monthly].map((period) => (
          <LimitInfo
            key={period}
            period={period}
            currency={currency}
            limit={state.getActiveLimit(period)}
            newLimit={state.getWaitingForActivationLimit(period)}
            actions={actions}
          />
        ))
      ) : (
        <CurrencyLimitSkeleton />
      )}
    </SettingsPage>
  );
});
