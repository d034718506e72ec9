import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useWay } from "../../../way";
import { ListWalletOptionsScreen } from "./ListWalletOptionsScreen";

export const ListWalletFilterOptionsBinding = observer(function ListWalletFilterOptionsBinding() {
  const { walletsState } = useRoot();
  const way = useWay();
  return (
    <ListWalletOptionsScreen
      selectedFilterOption={walletsState.walletsFilterOption}
      onFilterPress={(option) => {
        walletsState.walletsFilterOption = option;
      }}
      onClose={way.back}
    />
  );
});
