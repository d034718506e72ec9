/*
 * Connects the filter sheet to the wallets state, which holds the current choice.
 */
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useAppNavigation } from "../../../appNavigation";
import { ListWalletOptionsScreen } from "./ListWalletOptionsScreen";

export const ListWalletFilterOptionsBinding = observer(function ListWalletFilterOptionsBinding() {
  const { walletsState } = useRoot();
  const appNavigation = useAppNavigation();
  return (
    <ListWalletOptionsScreen
      selectedFilterOption={walletsState.walletsFilterOption}
      onFilterPress={(option) => {
        // Doesn't navigate. The sheet closes itself first, and its onClose then goes back.
        walletsState.walletsFilterOption = option;
      }}
      onClose={appNavigation.back}
    />
  );
});
