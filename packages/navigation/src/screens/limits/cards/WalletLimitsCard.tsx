/*
 * The card shows a searchable list of wallets and reports typing and selection to its parent,
 * which owns both the rows and the search text. What appears below the header depends on the two
 * together: placeholders, rows, an empty search result or a notice that there are no limits. It
 * doesn't filter anything itself.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { FullSeparator, SafeAreaFlatList, SearchHeader, WarningBlock } from "ui";
import { CardHeader, FramedRows } from "ui/cards";
import { LimitsSettingsEmptyListLimitSkeleton, LimitsSettingsEmptySearch, WalletLimitItem } from "../items";
import type { WalletLimitsItemData } from "../limitItems";
import { CardFrame } from "./LimitCard";

interface Props {
  /** `undefined` until the list has been loaded. */
  getLimits: () => WalletLimitsItemData[] | undefined;
  /**
   * Both `undefined` and an empty text count as no search.
   */
  getSearch: () => string | undefined;
  /**
   * Receives the text as typed; the parent must return it from `getSearch` for the field to show
   * it.
   */
  onSearchChange: (text: string) => void;
  onSelect: (item: WalletLimitsItemData) => void;
}

/** The card that lists the wallets with limits, on the limits page of the wide layout. */
export const WalletLimitsCard = observer(function WalletLimitsCard({
  getLimits,
  getSearch,
  onSearchChange,
  onSelect,
}: Props) {
  const strings = useStrings();
  // The getters are called during this card's render, so MobX ties the observables they read to
  // this card. A keystroke can then update the card without rendering its parent.
  const limits = getLimits();
  const search = getSearch();
  // An empty list has two meanings. With no search, there are no limits at all, and the notice
  // replaces the search field too. With a search such as "btc", nothing matched, and the field
  // must stay so that the user can change the text. While the list is `undefined`, the field shows
  // above four placeholder rows.
  return (
    <CardFrame>
      <CardHeader title={strings["limitsSettingsScreen.activeTitle"]} />
      {limits?.length === 0 && !search ? (
        <WalletLimitsEmpty />
      ) : (
        <>
          <SearchHeader
            placeholder={strings["profileSettingsScreen.searchCryptoCurrencyPlaceholder"]}
            value={search}
            onValueChange={onSearchChange}
          />
          {limits?.length === 0 ? (
            <LimitsSettingsEmptySearch searchValue={search ?? ""} />
          ) : (
            <Box>
              {limits ? (
                <SafeAreaFlatList
                  data={limits}
                  keyExtractor={({ walletId }) => walletId}
                  renderItem={({ item }) => <WalletLimitItem data={item} onPress={() => onSelect(item)} />}
                  ItemSeparatorComponent={FullSeparator}
                />
              ) : (
                [0, 1, 2, 3].map((row) => <LimitsSettingsEmptyListLimitSkeleton key={row} />)
              )}
            </Box>
          )}
        </>
      )}
    </CardFrame>
  );
});

/**
 * Takes the place of the search field and the list when no wallet has a limit.
 */
const WalletLimitsEmpty = observer(function WalletLimitsEmpty() {
  const strings = useStrings();
  return (
    <Notice>
      <NoLimits>{strings["limitsSettingsScreen.noLimits.title"]}</NoLimits>
      <WarningBlock text={strings["limitsSettingsScreen.noLimits.warningText"]} />
    </Notice>
  );
});

/** If the list is short, the box is only as tall as its rows. */
const Box = variance(FramedRows)(() => ({ root: { flexShrink: 1, marginHorizontal: 15, marginBottom: 15 } }));

const Notice = variance(View)(() => ({ root: { gap: 20, padding: 20 } }));

const NoLimits = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), fontSize: 16, textAlign: "center", color: palette.textPrimary },
}));
