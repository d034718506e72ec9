import { variance } from "common/views";
import { WalletLimitPeriod } from "core";
import { observer } from "mobx-react-lite";
import { EXTRA_BOTTOM_OFFSET, SafeAreaInset, SafeAreaScrollView } from "ui";
import { LimitInfo, type LimitInfoActions } from "../figures";
import { CurrencyLimitSkeleton } from "./CurrencyLimitSkeleton";
import type { ShowLimitBindingState } from "./ShowLimitBindingState";

interface Props {
  state: ShowLimitBindingState;
  actions: LimitInfoActions;
}

/** The phone's view of a wallet's limits. */
export const CurrencyLimitScreen = observer(function CurrencyLimitScreen({ state, actions }: Props) {
  const { currency, isLoaded } = state;
  return (
    <Page insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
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
    </Page>
  );
});

const Page = variance(SafeAreaScrollView)(
  ({ palette }) => ({ root: { flex: 1, backgroundColor: palette.uiPrimary } }),
  () => ({ contentContainerStyle: { gap: 16, padding: 16 } }),
);
