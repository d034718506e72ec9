/*
 * Draws the given entries as rows and hands the pressed one to `onSelect`. It keeps no state of
 * its own, so the caller decides which entry is current and what follows a choice. The same list
 * stands in a box in the wide layout and bare in the narrow one. A way back is drawn only in the
 * wide layout, and only if the caller passes one.
 */
import type { NetworkEntry } from "api";
import { useTheme } from "common/views";
import { getCompositeId, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import {
  Button,
  CurrencySelectionViewContainer,
  SafeAreaFlatList,
  SafeAreaInset,
  Separator,
  useIsDimensions,
  WideListBox,
} from "ui";
import { ArrowLeftWide } from "ui/icons";
import { NetworkRow } from "./NetworkRow";

interface Props {
  /** Nothing while they load. */
  networks?: readonly NetworkEntry[];
  /** The current entry. */
  network?: string;
  /**
   * Compared together with `network`: an entry of the same network with another currency is not
   * marked as current.
   */
  currency?: string;
  onSelect: (entry: NetworkEntry) => void;
  /** The way back that the wide layout shows. */
  goBack?: () => void;
  /**
   * Text of the back button, so it has no effect without `goBack` or in the narrow layout. If
   * undefined, a translated text takes its place.
   */
  title?: string;
}

/** A page on which a network is chosen. */
export const NetworkSelectionScreen = observer(function NetworkSelectionScreen({
  networks,
  network,
  currency,
  onSelect,
  goBack,
  title,
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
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
          onPress={() => onSelect(item)}
        />
      )}
      ItemSeparatorComponent={RowSeparator}
    />
  );
  return (
    <CurrencySelectionViewContainer>
      {isWide && goBack && (
        <Button
          testID="back_scrn_btn"
          title={title ?? strings["promptOutputNetwork.title"]}
          Icon={ArrowLeftWide}
          iconCustomColor={palette.uiAdditional1}
          style={styles.back}
          textStyle={styles.backText}
          onPress={goBack}
        />
      )}
      {isWide ? <WideListBox>{list}</WideListBox> : list}
    </CurrencySelectionViewContainer>
  );
});

/**
 * Stands outside the screen so that it stays the same component between renders. One made inside
 * would be a new type each time, and React would mount the separators anew.
 */
function RowSeparator() {
  return <Separator style={styles.separator} />;
}

const styles = StyleSheet.create({
  back: { alignSelf: "flex-start", marginBottom: 20, padding: 0 },
  backText: { fontSize: 18, lineHeight: 22 },
  separator: { marginLeft: 0, marginRight: 0 },
});
