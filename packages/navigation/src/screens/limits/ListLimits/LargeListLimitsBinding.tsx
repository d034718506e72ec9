import { observer } from "mobx-react-lite";
import { CardRow } from "ui/cards";
import { useAppNavigation } from "../../../appNavigation";
import { LimitStepCard, WalletLimitsCard, WalletsWithoutLimitsCard } from "../cards";
import { openFirstLimitForm, openWalletLimits } from "../limitActions";
import { LimitLists } from "../useLimitNavigation";
import { useListLimits } from "./useListLimits";

/**
 * The limits page in wide windows. Two cards list the wallets with and without limits. The third card shows help until
 * the user selects a wallet, and then lets them view and change the limits of that wallet.
 */
export const LargeListLimitsBinding = observer(function LargeListLimitsBinding() {
  const state = useListLimits();
  const appNavigation = useAppNavigation();
  return (
    <CardRow>
      <WalletsWithoutLimitsCard
        getWallets={state.getWalletItems}
        getSearch={state.getWalletSearch}
        onSearchChange={(text) => state.setSearch(text, { searchWallets: true })}
        onSelect={(item) => openFirstLimitForm(item, appNavigation.open)}
        onAddPress={() => appNavigation.open("PromptNewWallet")}
      />
      <WalletLimitsCard
        getLimits={state.getLimitItems}
        getSearch={state.getLimitSearch}
        onSearchChange={(text) => state.setSearch(text, { searchLimits: true })}
        onSelect={(item) => openWalletLimits(item, appNavigation.open)}
      />
      <LimitLists value={state}>
        <LimitStepCard />
      </LimitLists>
    </CardRow>
  );
});
