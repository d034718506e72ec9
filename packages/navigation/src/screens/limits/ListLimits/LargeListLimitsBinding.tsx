import { CommonActions, type RouteProp, useRoute } from "@react-navigation/native";
import { type FocusedParams, nameToKindMap } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { CardRow } from "ui/cards";
import type { WidePageProps } from "../../../helpers";
import { LimitStepCard, type LimitSteps, WalletLimitsCard, WalletsWithoutLimitsCard } from "../cards";
import { getDefaultForSelectionActiveLimit } from "../limitItems";
import { openWallet } from "../steps";
import { KeptWalletLimits } from "../useWalletLimits";
import { useListLimits } from "./useListLimits";

/** The lists, and a card for the step in which the user is. The step stands in the page's route. */
export const LargeListLimitsBinding = observer(function LargeListLimitsBinding({
  navigation,
}: WidePageProps<"ListLimits">) {
  const state = useListLimits();
  const { params } = useRoute<RouteProp<{ ListLimits: FocusedParams | undefined }>>();
  const show = (step?: object) =>
    navigation.dispatch(CommonActions.setParams({ focusedSelectedLimit: step }));
  const [kept] = useState(() => new Map());
  const steps: LimitSteps = {
    open: (name, stepParams) => show({ kind: nameToKindMap[name], params: stepParams }),
    close: show,
    refresh: () => void state.refresh(),
    getLimit: state.getLimit,
  };
  return (
    <CardRow>
      <WalletsWithoutLimitsCard
        getWallets={state.getWalletItems}
        getSearch={state.getWalletSearch}
        onSearchChange={(text) => state.setSearch(text, { searchWallets: true })}
        onSelect={(item) => openWallet(item, undefined, steps.open)}
        onAddPress={() => navigation.navigate("PromptNewWallet")}
      />
      <WalletLimitsCard
        getLimits={state.getLimitItems}
        getSearch={state.getLimitSearch}
        onSearchChange={(text) => state.setSearch(text, { searchLimits: true })}
        onSelect={(item) => openWallet(item, getDefaultForSelectionActiveLimit(item), steps.open)}
      />
      <KeptWalletLimits value={kept}>
        <LimitStepCard step={params?.focusedSelectedLimit} steps={steps} />
      </KeptWalletLimits>
    </CardRow>
  );
});
