import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { closeScreen, type PhoneScreenProps } from "../../../way";
import { ListWalletOptionsScreen } from "./ListWalletOptionsScreen";

export const ListWalletFilterOptionsBinding = observer(function ListWalletFilterOptionsBinding(
  screen: PhoneScreenProps<"ListWalletOptions">,
) {
  const { walletsState } = useRoot();
  return (
    <ListWalletOptionsScreen
      selectedFilterOption={walletsState.walletsFilterOption}
      onFilterPress={(option) => {
        walletsState.walletsFilterOption = option;
      }}
      onClose={() => closeScreen(screen)}
    />
  );
});
