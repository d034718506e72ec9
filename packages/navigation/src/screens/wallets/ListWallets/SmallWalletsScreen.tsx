/*
 * Shows the total and the wallets from getters and handlers that the caller supplies, without
 * touching the app's state itself. The getters are called inside observers, so a change reaches
 * just the parts that read it. An optional filter narrows the list and the count in its header.
 * Whether there is a header at all depends on the unfiltered wallets, so it stays when the filter
 * leaves nothing over.
 */
import { expr } from "common";
import { variance } from "common/views";
import type { CurrencyListItemData, WalletSlideData, WalletsFilterOption } from "core";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { View } from "react-native";
import { CommonRefreshControl, type ExtraSpace, OrangeShapeBackground, toBackgroundImage } from "ui";
import { WalletList } from "../walletList";
import { WalletListHeader } from "../walletListHeader";
import { WalletsSlider } from "../walletsSlider";

/** Narrows this screen alone. The user's own choice of wallets is made before. */
export enum WalletListFilter {
  /**
   * Passes the list on as it is, including wallets with a balance of zero.
   */
  All,
  /**
   * Drops the wallets whose cryptoValue is exactly the text "0".
   */
  WithFunds,
}

interface Props {
  /** Nothing until all rates are there. */
  getTotal: () => WalletSlideData | undefined;
  /** Nothing while the wallets are loading. */
  getWallets: () => CurrencyListItemData[] | undefined;
  getIsLoading: () => boolean;
  /**
   * Tells a refresh by the user from loading in the background. The refresh indicator shows only
   * if this and getIsLoading are both true.
   */
  getIsManualRefresh: () => boolean;
  hideWallet: (id: string) => void;
  onRefresh: () => void;
  onWalletSelect: (wallet: CurrencyListItemData) => void;
  onCurrencyAdd: () => void;
  onBuyCrypto: () => void;
  onReceivePress: () => void;
  onLastTransactionPress: () => void;
  /**
   * Reaches the header only if isWalletFilterAvailable is true. Otherwise the header gets
   * undefined instead.
   */
  onFilterPress: () => void;
  isWalletFilterAvailable: boolean;
  /**
   * The user's choice, which is only displayed here. It doesn't filter the list in this component.
   */
  selectedFilterOption: WalletsFilterOption;
  /**
   * Does filter the list here, on top of whatever getWallets has already left out.
   */
  selectedWalletListFilter: WalletListFilter;
  /** Room for the tab bar. */
  extra: ExtraSpace;
}

/** The user's wallets under a card with what they are worth together. */
export const SmallWalletsScreen = observer(function SmallWalletsScreen({
  getTotal,
  getWallets,
  getIsLoading,
  getIsManualRefresh,
  hideWallet,
  onRefresh,
  onWalletSelect,
  onCurrencyAdd,
  onBuyCrypto,
  onReceivePress,
  onLastTransactionPress,
  onFilterPress,
  isWalletFilterAvailable,
  selectedFilterOption,
  selectedWalletListFilter,
  extra,
}: Props) {
  // Keeps undefined as undefined, so that loading isn't mistaken for an empty list. useCallback
  // gives the list the same function until the source or the filter changes. For example, balances
  // of "2.51", "0" and "7" leave two wallets with WithFunds and three with All.
  const getShownWallets = useCallback(
    () =>
      selectedWalletListFilter === WalletListFilter.WithFunds
        ? getWallets()?.filter(({ cryptoValue }) => cryptoValue !== "0")
        : getWallets(),
    [getWallets, selectedWalletListFilter],
  );
  // Hidden wallets stay in the list's data but don't count. If five wallets include two with "0"
  // and one of the other three is hidden, WithFunds gives 2. While loading, the count is
  // undefined, not 0.
  const getWalletCount = () => getShownWallets()?.filter(({ is_visible }) => is_visible).length;
  // While the wallets are loading their header stands already, so that they appear in their places.
  const hasHeader = expr(() => getWallets()?.length !== 0);
  return (
    <Page>
      <WalletList
        getWallets={getShownWallets}
        hideWallet={hideWallet}
        onWalletPress={onWalletSelect}
        onCurrencyAddPress={onCurrencyAdd}
        onBuyCryptoPress={onBuyCrypto}
        onReceivePress={onReceivePress}
        ListHeaderComponent={
          <>
            <BalanceGround>
              <OrangeShapeBackground />
              <WalletsSlider getWallet={getTotal} onLastTransactionPress={onLastTransactionPress} />
            </BalanceGround>
            {hasHeader && (
              <WalletListHeader
                getWalletCount={getWalletCount}
                selectedFilterOption={selectedFilterOption}
                onFilterPress={isWalletFilterAvailable ? onFilterPress : undefined}
                onAddCurrencyPress={onCurrencyAdd}
                onBuyCrypto={onBuyCrypto}
              />
            )}
          </>
        }
        refreshControl={
          <CommonRefreshControl
            getIsRefreshing={() => getIsLoading() && getIsManualRefresh()}
            onRefresh={onRefresh}
          />
        }
        extra={extra}
      />
    </Page>
  );
});

const Page = variance(View)(({ palette }) => ({ root: { flex: 1, backgroundColor: palette.background } }));

const BalanceGround = variance(View)(({ palette }) => ({
  root: {
    padding: 15,
    ...toBackgroundImage(
      `linear-gradient(to bottom, ${palette.mainCardBackgroundStart}, ${palette.mainCardBackgroundEnd})`,
    ),
  },
}));
