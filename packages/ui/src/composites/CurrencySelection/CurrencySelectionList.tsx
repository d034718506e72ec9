/*
 * Renders a flat list of currencies with a different row component and structure for each layout.
 * In a wide window, `ListHeader` and `ListFooter` stay in place around a framed list. On a phone,
 * they are part of the list and scroll with it. The row for all currencies and the row renderer
 * are prepared before the layouts part, so the same hooks run in both.
 */
import { FlatList } from "common/views";
import { useStrings, type WalletSlideData } from "core";
import { observer } from "mobx-react-lite";
import { type ReactElement, useCallback, useMemo } from "react";
import { StyleSheet } from "react-native";
import { FullSeparator, SelectionCryptoTitle } from "../../controls";
import { useIsDimensions } from "../../theme";
import {
  CurrencyAll,
  CurrencyListItem,
  type CurrencySelectionListItemData,
  MdCurrencyListItem,
} from "../CurrencyRows";
import { SafeAreaFlatList, type SafeAreaFlatListProps, SafeAreaInset } from "../layouts";
import { WideListFrame } from "./WideListFrame";

/**
 * The omitted props are set by this component. The remaining list props reach only the phone list,
 * where they are spread last and so replace defaults such as `insets` or `style`. The wide list
 * ignores them.
 */
export interface CurrencySelectionListProps<Item extends CurrencySelectionListItemData>
  extends Omit<
    SafeAreaFlatListProps<Item>,
    "data" | "renderItem" | "ListHeaderComponent" | "ListFooterComponent"
  > {
  currencies: readonly Item[];
  onCurrencyPress: (item: Item) => void;
  showValueAsRate?: boolean;
  /** The heading in the phone layout. Pass "" to leave it out. */
  title?: string;
  ListHeader?: ReactElement;
  ListFooter?: ReactElement;
  /**
   * If this is set, the list starts with a row for all currencies together, which shows this total. The phone layout
   * leaves out this row if there is a `ListHeader`.
   */
  totalShownCurrencies?: WalletSlideData;
  onAllPress?: () => void;
}

/** The rows of a currency picker. */
export const CurrencySelectionList = observer(function CurrencySelectionList<
  Item extends CurrencySelectionListItemData,
>({
  currencies,
  onCurrencyPress,
  showValueAsRate = true,
  title,
  ListHeader,
  ListFooter,
  totalShownCurrencies,
  onAllPress,
  ...others
}: CurrencySelectionListProps<Item>) {
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  // Stays undefined without a total, which leaves the list without this header row. `onAllPress`
  // is optional, so a press may do nothing.
  const all = useMemo(
    () => totalShownCurrencies && <CurrencyAll total={totalShownCurrencies} onPress={() => onAllPress?.()} />,
    [totalShownCurrencies, onAllPress],
  );
  // `isWide` has to be a dependency, because it selects the row component.
  const renderItem = useCallback(
    ({ item, index }: { item: Item; index: number }) => {
      // Counts from 1 and covers only the currencies: the first has "1-coin-item", even if the row
      // for all currencies is above it.
      const testID = `${index + 1}-coin-item`;
      // Binds the item, because `MdCurrencyListItem` doesn't pass its data to `onPress`.
      const press = () => onCurrencyPress(item);
      return isWide ? (
        <MdCurrencyListItem data={item} testID={testID} valueShown={showValueAsRate} onPress={press} />
      ) : (
        <CurrencyListItem data={item} testID={testID} showValueAsRate={showValueAsRate} onPress={press} />
      );
    },
    [isWide, showValueAsRate, onCurrencyPress],
  );

  // There is no heading here, so `title` has no effect. Separators aren't needed either, since
  // each `MdCurrencyListItem` draws its own bottom line.
  if (isWide) {
    return (
      <>
        {ListHeader}
        <WideListFrame>
          <FlatList
            data={currencies}
            keyExtractor={getId}
            renderItem={renderItem}
            ListHeaderComponent={all}
            contentContainerStyle={styles.growing}
          />
        </WideListFrame>
        {ListFooter}
      </>
    );
  }
  // An undefined title gives the default text, while "" gives no heading.
  const heading = title !== "" && (
    <SelectionCryptoTitle title={title ?? strings["currencySelection.useCoins"]} />
  );
  // Without a `ListHeader`, the heading is above the list and doesn't scroll. With one, it moves
  // into the list, below that header, and takes the place of the row for all currencies.
  return (
    <>
      {!ListHeader && heading}
      <SafeAreaFlatList
        insets={SafeAreaInset.BOTTOM}
        keyboardAvoiding
        style={styles.list}
        data={currencies}
        keyExtractor={getId}
        renderItem={renderItem}
        ItemSeparatorComponent={FullSeparator}
        ListHeaderComponent={
          ListHeader ? (
            <>
              {ListHeader}
              {heading}
            </>
          ) : (
            all
          )
        }
        ListFooterComponent={ListFooter}
        {...others}
      />
    </>
  );
}) as <Item extends CurrencySelectionListItemData>(props: CurrencySelectionListProps<Item>) => ReactElement;

/**
 * Ids must be unique within `currencies`, because React tells the rows apart by these keys.
 */
function getId({ id }: CurrencySelectionListItemData): string {
  return id;
}

/**
 * `growing` lets the content fill the height of the frame even if there are few rows.
 */
const styles = StyleSheet.create({
  growing: { flexGrow: 1 },
  list: { flex: 1 },
});
