/*
 * Connects the phone's wallet list to the wallets state and to navigation. It mostly passes
 * getters instead of values, so the parts below read the state themselves and a changed balance
 * needn't redraw the whole screen. The total and the list's header scroll along as the head of the
 * list. The refresh indicator needs both a running load and a refresh by the user, so loading in
 * the background doesn't show it.
 */
import { expr } from "common";
import { variance } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import {
  CommonRefreshControl,
  getBackgroundImageStyle,
  OrangeShapeBackground,
  useSetTutorialStep,
  useTabBarLayout,
} from "ui";
import { useRefreshWallets } from "../useRefreshWallets";
import { useWalletNavigation } from "../useWalletNavigation";
import { WalletList } from "../walletList";
import { WalletListHeader } from "../walletListHeader";
import { WalletsSlider } from "../walletsSlider";

/** The start screen of the phone: a card with the total balance, and the wallets below it. */
export const ListWalletsBinding = observer(function ListWalletsBinding() {
  const { walletsState } = useRoot();
  const refresh = useRefreshWallets();
  // One set of handlers serves the list, its header and the card with the total, so equal buttons
  // lead to the same place.
  const handlers = useWalletNavigation();
  // Becomes extra room at the bottom of the list, so that the tab bar doesn't cover the last
  // wallet.
  const { height } = useTabBarLayout();
  // This and hasHeader differ only while the wallets are loading: undefined gives false here and
  // true there. An empty list gives false for both, and three wallets give true for both.
  const hasWallets = expr(() => Boolean(walletsState.getWallets()?.length));
  // Show the header even while the wallets are loading, so that they appear in their final position.
  const hasHeader = expr(() => walletsState.getWallets()?.length !== 0);
  // Receives false while the wallets are loading as well as for an empty list.
  useSetTutorialStep("buy-tutorial-step-1", hasWallets);
  return (
    <Page>
      <WalletList
        getWallets={walletsState.getWallets}
        hideWallet={walletsState.hideWallet}
        onWalletPress={handlers.onWalletSelect}
        onCurrencyAddPress={handlers.onCurrencyAdd}
        onBuyCryptoPress={handlers.onBuyCrypto}
        onReceivePress={handlers.onReceivePress}
        ListHeaderComponent={
          <>
            <BalanceBackground>
              <OrangeShapeBackground />
              <WalletsSlider
                getWallet={walletsState.getTotal}
                onLastTransactionPress={handlers.onLastTransactionPress}
              />
            </BalanceBackground>
            {hasHeader && (
              <WalletListHeader
                getWalletCount={() => walletsState.getWallets()?.length}
                selectedFilterOption={walletsState.walletsFilterOption}
                onFilterPress={walletsState.isWalletsFilterAvailable ? handlers.onFilterPress : undefined}
                onAddCurrencyPress={handlers.onCurrencyAdd}
                onBuyCrypto={handlers.onBuyCrypto}
              />
            )}
          </>
        }
        refreshControl={
          <CommonRefreshControl
            getIsRefreshing={() => walletsState.getIsLoading() && walletsState.getIsManualRefresh()}
            onRefresh={refresh}
          />
        }
        extra={{ bottom: height }}
      />
    </Page>
  );
});

const Page = variance(View)(({ palette }) => ({ root: { flex: 1, backgroundColor: palette.background } }));

/**
 * The gradient runs behind the total only. The rest of the page keeps the plain background of
 * Page.
 */
const BalanceBackground = variance(View)(({ palette }) => ({
  root: {
    padding: 15,
    ...getBackgroundImageStyle(
      `linear-gradient(to bottom, ${palette.mainCardBackgroundStart}, ${palette.mainCardBackgroundEnd})`,
    ),
  },
}));
