/*
 * Connects the phone's limits page to the state from `useListLimits`, and turns presses into
 * navigation.
 */
import { observer } from "mobx-react-lite";
import { useAppNavigation } from "../../../appNavigation";
import { openFirstLimitForm, openWalletLimits } from "../limitActions";
import { LimitsSettingsScreen } from "./LimitsSettingsScreen";
import { useListLimits } from "./useListLimits";

export const ListLimitsBinding = observer(function ListLimitsBinding() {
  const state = useListLimits();
  const appNavigation = useAppNavigation();
  // One search field serves both lists, so each change sets both search texts. They stay equal,
  // and `getLimitSearch` is enough to fill the field.
  return (
    <LimitsSettingsScreen
      getLimits={state.getLimitItems}
      getWallets={state.getWalletItems}
      getValue={state.getLimitSearch}
      onFilter={(text) => state.setSearch(text, { searchLimits: true, searchWallets: true })}
      onLimitPress={(item) => openWalletLimits(item, appNavigation.open)}
      onWalletPress={(item) => openFirstLimitForm(item, appNavigation.open)}
      onAddPress={() => appNavigation.open("PromptNewWallet")}
    />
  );
});
