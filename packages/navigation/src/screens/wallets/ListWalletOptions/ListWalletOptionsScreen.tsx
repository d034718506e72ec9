/*
 * Shows the wallet filters in a bottom sheet that opens immediately. A choice goes to the caller
 * first and then starts the closing of the sheet, which reports its end through onClose.
 */
import { useStrings, type WalletsFilterOption } from "core";
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { BottomSheet, type BottomSheetHandle, SafeAreaInset, SafeAreaLayout } from "ui";
import { ListWalletOptions } from "../walletListHeader";

interface Props {
  selectedFilterOption: WalletsFilterOption;
  onFilterPress: (option: WalletsFilterOption) => void;
  /** Called after the sheet has closed, including when the user has chosen a filter. */
  onClose: () => void;
}

export const ListWalletOptionsScreen = observer(function ListWalletOptionsScreen({
  selectedFilterOption,
  onFilterPress,
  onClose,
}: Props) {
  const strings = useStrings();
  const sheet = useRef<BottomSheetHandle>(null);
  const choose = (option: WalletsFilterOption) => {
    onFilterPress(option);
    // Index -1 closes the sheet. Calling onClose here as well would report the closing twice, and
    // the first time too early.
    sheet.current?.snapToIndex(-1);
  };
  return (
    <BottomSheet ref={sheet} index={0} title={strings["coinFilter.Title"]} onClose={onClose}>
      <SafeAreaLayout insets={SafeAreaInset.BOTTOM}>
        <ListWalletOptions selectedFilterOption={selectedFilterOption} onFilterOptionPress={choose} />
      </SafeAreaLayout>
    </BottomSheet>
  );
});
