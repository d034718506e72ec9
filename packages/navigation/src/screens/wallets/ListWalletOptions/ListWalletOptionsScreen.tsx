import { useStrings, type WalletsFilterOption } from "core";
import { observer } from "mobx-react-lite";
import { BottomSheet, SafeAreaInset, SafeAreaLayout } from "ui";
import { ListWalletOptions } from "../WalletListHeader";

interface Props {
  selectedFilterOption: WalletsFilterOption;
  onFilterPress: (option: WalletsFilterOption) => void;
  onClose: () => void;
}

export const ListWalletOptionsScreen = observer(function ListWalletOptionsScreen({
  selectedFilterOption,
  onFilterPress,
  onClose,
}: Props) {
  const strings = useStrings();
  return (
    <BottomSheet index={0} title={strings["coinFilter.Title"]} onClose={onClose}>
      <SafeAreaLayout insets={SafeAreaInset.BOTTOM}>
        <ListWalletOptions selectedFilterOption={selectedFilterOption} onFilterOptionPress={onFilterPress} />
      </SafeAreaLayout>
    </BottomSheet>
  );
});
