import type { NetworkEntry } from "api";
import { getCompositeId, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import {
  CurrencySelectionViewContainer,
  FullSeparator,
  SafeAreaFlatList,
  SafeAreaInset,
  useIsDimensions,
  WideBackButton,
  WideListFrame,
} from "ui";
import { NetworkRow } from "./NetworkRow";
import { OptionListSkeleton } from "./OptionListSkeleton";

interface Props {
  /** `undefined` until they have been loaded. */
  networks?: readonly NetworkEntry[];
  /** The network and currency of the entry that is currently selected. */
  network: string;
  currency: string;
  /** True while the app creates an address on the network that the user has chosen. */
  disabled?: boolean;
  onSelect: (entry: NetworkEntry) => void;
  /** Called by the back button, which only the wide layout shows. */
  goBack: () => void;
  title?: string;
}

/** A page for choosing a network. */
export const NetworkSelectionScreen = observer(function NetworkSelectionScreen({
  networks,
  network,
  currency,
  disabled,
  onSelect,
  goBack,
  title,
}: Props) {
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  const list = (
    <SafeAreaFlatList
      insets={SafeAreaInset.BOTTOM}
      data={networks}
      keyExtractor={getCompositeId}
      renderItem={({ item }) => (
        <NetworkRow
          entry={item}
          isCurrent={item.network === network && item.currency === currency}
          disabled={disabled}
          onPress={() => onSelect(item)}
        />
      )}
      ItemSeparatorComponent={FullSeparator}
      ListEmptyComponent={networks ? undefined : OptionListSkeleton}
    />
  );
  return (
    <CurrencySelectionViewContainer>
      {isWide && (
        <WideBackButton
          title={title ?? strings["promptOutputNetwork.title"]}
          style={styles.back}
          onPress={goBack}
        />
      )}
      {isWide ? <WideListFrame>{list}</WideListFrame> : list}
    </CurrencySelectionViewContainer>
  );
});

const styles = StyleSheet.create({
  back: { marginBottom: 20 },
});
