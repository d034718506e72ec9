/*
 * The card shows a searchable list of wallets, each in a frame of its own, and leaves the data,
 * the search text and the reactions to its parent. Unlike the card of wallets with limits, it
 * keeps the search field in every state. Below it come placeholders, rows, an empty search result
 * or an offer to add a wallet.
 */
import { useTheme } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { SafeAreaFlatList, SearchHeader } from "ui";
import { CardHeader } from "ui/cards";
import { EmptyWalletList } from "../../../parts";
import { LimitsSettingsEmptyListSkeleton, LimitsSettingsEmptySearch, WalletItem } from "../items";
import type { WalletItemData } from "../limitItems";
import { CardFrame } from "./LimitCard";

interface Props {
  /** `undefined` until the list has been loaded. */
  getWallets: () => WalletItemData[] | undefined;
  getSearch: () => string | undefined;
  onSearchChange: (text: string) => void;
  onSelect: (item: WalletItemData) => void;
  /**
   * Can be reached only when the list is empty and there is no search.
   */
  onAddPress: () => void;
}

/** The card that lists the wallets without limits, on the limits page of the wide layout. */
export const WalletsWithoutLimitsCard = observer(function WalletsWithoutLimitsCard({
  getWallets,
  getSearch,
  onSearchChange,
  onSelect,
  onAddPress,
}: Props) {
  const strings = useStrings();
  // Both getters run during render, so this card follows the observables behind them by itself.
  const wallets = getWallets();
  const search = getSearch();
  // The three conditions below the search field exclude each other. `undefined` gives five
  // placeholders, because `wallets?.length === 0` is false for it. An empty list gives one of the
  // two empty views, and two wallets give a list with two rows.
  return (
    <CardFrame>
      <CardHeader title={strings["limitsSettingsScreen.noSetTitle"]} />
      <SearchHeader
        placeholder={strings["profileSettingsScreen.searchCryptoCurrencyPlaceholder"]}
        value={search}
        onValueChange={onSearchChange}
      />
      {!wallets && [0, 1, 2, 3, 4].map((row) => <LimitsSettingsEmptyListSkeleton key={row} />)}
      {wallets?.length === 0 &&
        (search ? (
          <LimitsSettingsEmptySearch searchValue={search} />
        ) : (
          <EmptyWalletList onAddPress={onAddPress} />
        ))}
      {wallets && wallets.length > 0 && <WalletList wallets={wallets} onSelect={onSelect} />}
    </CardFrame>
  );
});

/**
 * Rows are identified by `walletId`, so they keep their identity when a search shortens the list.
 * The test ID follows the position instead: the first visible row is `1-coin-item`, whichever
 * wallet it shows.
 */
const WalletList = observer(function WalletList({
  wallets,
  onSelect,
}: Pick<Props, "onSelect"> & { wallets: WalletItemData[] }) {
  const { palette } = useTheme();
  return (
    <SafeAreaFlatList
      data={wallets}
      keyExtractor={({ walletId }) => walletId}
      renderItem={({ item, index }) => (
        <WalletItem
          data={item}
          testID={`${index + 1}-coin-item`}
          style={{ borderWidth: 1, borderColor: palette.uiSecondary, borderRadius: 10 }}
          onPress={() => onSelect(item)}
        />
      )}
      ItemSeparatorComponent={Gap}
      contentContainerStyle={{ paddingHorizontal: 15, paddingBottom: 15 }}
    />
  );
});

/**
 * Defined outside the list so that it stays the same component between renders; an inline function
 * would make React mount the separators again each time.
 */
function Gap() {
  return <View style={{ height: 10 }} />;
}
