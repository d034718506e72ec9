import { LG_BREAKPOINT } from "common";
import { createStylesHook } from "common/views";
import type { CurrencyListItemData } from "core";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import type { ViewStyle } from "react-native";
import { SafeAreaFlatList, type SafeAreaFlatListProps } from "ui";
import { ButtonsEmptyWalletList } from "./ButtonsEmptyWalletList";
import { RowSeparator } from "./rowLayout";
import { WalletListItem } from "./WalletListItem";
import { WalletListSkeleton } from "./WalletListSkeleton";

interface Props
  extends Omit<
    SafeAreaFlatListProps<CurrencyListItemData>,
    "data" | "keyExtractor" | "renderItem" | "ItemSeparatorComponent" | "ListEmptyComponent"
  > {
  /** Returns `undefined` until the wallets have been loaded. */
  getWallets: () => CurrencyListItemData[] | undefined;
  hideWallet: (id: string) => void;
  onWalletPress: (wallet: CurrencyListItemData) => void;
  // Called when the user presses one of the cards that replace an empty list.
  onCurrencyAddPress?: () => void;
  onBuyCryptoPress?: () => void;
  onReceivePress?: () => void;
}

export const WalletList = observer(function WalletList({
  getWallets,
  hideWallet,
  onWalletPress,
  onCurrencyAddPress,
  onBuyCryptoPress,
  onReceivePress,
  style,
  ...others
}: Props) {
  const wallets = getWallets();
  const { content } = useContentStyles();
  const renderItem = useCallback(
    ({ item }: { item: CurrencyListItemData }) => (
      <WalletListItem data={item} hideWallet={hideWallet} onPress={onWalletPress} />
    ),
    [hideWallet, onWalletPress],
  );
  return (
    <SafeAreaFlatList
      data={wallets}
      keyExtractor={getId}
      renderItem={renderItem}
      // Render a few rows at first and then small batches, so that the list appears early and scrolls smoothly even
      // with a thousand wallets.
      initialNumToRender={6}
      maxToRenderPerBatch={4}
      windowSize={7}
      ItemSeparatorComponent={RowSeparator}
      ListEmptyComponent={
        wallets ? (
          <ButtonsEmptyWalletList
            onBuyCryptoPress={onBuyCryptoPress}
            onReceivePress={onReceivePress}
            onAddWallet={onCurrencyAddPress}
          />
        ) : (
          <WalletListSkeleton itemCount={4} />
        )
      }
      style={[content, style]}
      {...others}
    />
  );
});

function getId({ id }: CurrencyListItemData): string {
  return id;
}

/** In the wide layout, the list is at the bottom of a card, and shares its rounded corners. */
export const useContentStyles = createStylesHook(({ mediaQuery }) => ({
  content: mediaQuery<ViewStyle>({
    [LG_BREAKPOINT]: { borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
  }),
}));
