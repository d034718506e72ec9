/*
 * Lets the user pick the filter for the wallet list. The choice lives in the shared walletsState,
 * so it outlasts this screen, and closing without a pick leaves it as it was.
 */
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import type { PhoneScreenProps } from "../../helpers";
import { ListWalletOptionsScreen } from "./ListWalletOptionsScreen";

export const ListWalletFilterOptionsBinding = observer(function ListWalletFilterOptionsBinding({
  navigation,
}: PhoneScreenProps<"ListWalletOptions">) {
  const { walletsState } = useRoot();
  return (
    <ListWalletOptionsScreen
      selectedFilterOption={walletsState.walletsFilterOption}
      onFilterPress={(option) => {
        // Stored before going back, so the screen underneath already has the new filter when it
        // shows again.
        walletsState.walletsFilterOption = option;
        navigation.goBack();
      }}
      onClose={navigation.goBack}
    />
  );
});
