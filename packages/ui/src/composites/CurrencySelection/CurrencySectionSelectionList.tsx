/*
 * Renders groups of currencies as one section list with a `CurrencyListItem` for each row, in both
 * layouts. The width decides what surrounds the rows: a wide window puts the list in a frame and
 * lets the headings scroll away, while a phone keeps them sticky and applies the extra space.
 * Pressed items go straight to the caller, and no selection is stored here.
 */
import { observer } from "mobx-react-lite";
import { type ReactElement, useCallback } from "react";
import { StyleSheet } from "react-native";
import { SelectionCryptoTitle, Separator } from "../../controls";
import { useIsDimensions } from "../../theme";
import { CurrencyListItem, type CurrencySelectionListItemData } from "../CurrencyRows";
import { type ExtraSpace, SafeAreaInset, SafeAreaSectionList } from "../layouts";
import { WideListFrame } from "./WideListFrame";

export interface CurrencySection<Item> {
  id: number;
  title: string;
  data: readonly Item[];
}

interface Props<Item> {
  sections: readonly CurrencySection<Item>[];
  onCurrencyPress: (item: Item) => void;
  /**
   * If undefined, the default of `CurrencyListItem` applies, which shows the value.
   */
  showValueAsRate?: boolean;
  extra?: ExtraSpace;
}

/** The rows of a currency picker, in groups. A group without rows has no heading. */
export const CurrencySectionSelectionList = observer(function CurrencySectionSelectionList<
  Item extends CurrencySelectionListItemData,
>({ sections, onCurrencyPress, showValueAsRate, extra }: Props<Item>) {
  const isWide = useIsDimensions("lg");
  // Both dependencies are used in the rows. Leaving one out would keep rows with an old handler or
  // an old setting.
  const renderItem = useCallback(
    ({ item }: { item: Item }) => (
      <CurrencyListItem
        data={item}
        testID={`${item.cryptoCurrency.name}-coin-item`}
        showValueAsRate={showValueAsRate}
        onPress={onCurrencyPress}
      />
    ),
    [showValueAsRate, onCurrencyPress],
  );
  // Copying `data` reads the items during this render, so if they are in a MobX observable array,
  // the observer notices added and removed rows. The key joins code and id, such as "ETH-ETH",
  // which keeps rows apart that share a code but not an id.
  const list = (
    <SafeAreaSectionList<Item, CurrencySection<Item>>
      insets={SafeAreaInset.BOTTOM}
      keyboardAvoiding
      extra={isWide ? undefined : extra}
      style={styles.list}
      sections={sections.map((section) => ({ ...section, data: [...section.data] }))}
      keyExtractor={({ cryptoCurrency: { code }, id }) => `${code}-${id}`}
      renderItem={renderItem}
      renderSectionHeader={({ section: { title, data } }) =>
        data.length > 0 ? <SelectionCryptoTitle title={title} isLg={isWide} /> : null
      }
      stickySectionHeadersEnabled={!isWide}
      ItemSeparatorComponent={RowSeparator}
      SectionSeparatorComponent={RowSeparator}
    />
  );
  return isWide ? <WideListFrame>{list}</WideListFrame> : list;
}) as <Item extends CurrencySelectionListItemData>(props: Props<Item>) => ReactElement;

/**
 * Defined outside the component to keep its identity between renders. An inline component would be
 * a new type each time, and React would mount all separators again.
 */
function RowSeparator() {
  return <Separator style={styles.separator} />;
}

/**
 * The negative margins extend the line by 15 on both sides.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  separator: { marginLeft: -15, marginRight: -15 },
});
