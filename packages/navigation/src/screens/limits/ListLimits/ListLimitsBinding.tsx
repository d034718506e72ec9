import { CommonActions } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import type { PhoneScreenProps } from "../../../helpers";
import { getDefaultForSelectionActiveLimit } from "../limitItems";
import { type OpenLimitStep, openWallet } from "../steps";
import { LimitsSettingsScreen } from "./LimitsSettingsScreen";
import { useListLimits } from "./useListLimits";

export const ListLimitsBinding = observer(function ListLimitsBinding({
  navigation,
}: PhoneScreenProps<"ListLimits">) {
  const state = useListLimits();
  const open: OpenLimitStep = (name, params) => navigation.dispatch(CommonActions.navigate(name, params));
  return (
    <LimitsSettingsScreen
      getLimits={state.getLimitItems}
      getWallets={state.getWalletItems}
      getValue={state.getLimitSearch}
      onFilter={(text) => state.setSearch(text, { searchLimits: true, searchWallets: true })}
      onLimitPress={(item) => openWallet(item, getDefaultForSelectionActiveLimit(item), open)}
      onWalletPress={(item) => openWallet(item, undefined, open)}
      onAddPress={() => navigation.navigate("PromptNewWallet")}
    />
  );
});
