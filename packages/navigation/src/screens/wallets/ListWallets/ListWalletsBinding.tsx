import { expr } from "common";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useTabBarLayout, useTutorialStep } from "ui";
import { useFreshWallets } from "../useFreshWallets";
import { useWaysOut } from "../useWaysOut";
import { SmallWalletsScreen, WalletListFilter } from "./SmallWalletsScreen";

/** The screen that the app opens on. */
export const ListWalletsBinding = observer(function ListWalletsBinding() {
  const { walletsState } = useRoot();
  const refresh = useFreshWallets();
  const waysOut = useWaysOut();
  const { height } = useTabBarLayout();
  const hasWallets = expr(() => Boolean(walletsState.getWallets()?.length));
  useTutorialStep("buy-tutorial-step-1", hasWallets);
  return (
    <SmallWalletsScreen
      getTotal={walletsState.getTotal}
      getWallets={walletsState.getWallets}
      getIsLoading={walletsState.getIsLoading}
      getIsManualRefresh={walletsState.getIsManualRefresh}
      hideWallet={walletsState.hideWallet}
      onRefresh={refresh}
      isWalletFilterAvailable={walletsState.isWalletsFilterAvailable}
      selectedFilterOption={walletsState.walletsFilterOption}
      selectedWalletListFilter={WalletListFilter.All}
      extra={{ bottom: height }}
      {...waysOut}
    />
  );
});
