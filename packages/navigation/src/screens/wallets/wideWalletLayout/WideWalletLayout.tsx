/*
 * Places the wallet column beside the content of the current page and connects it to the shared
 * `walletsState`. The balance card, the header and the list get functions rather than values, so
 * each can read the wallets in its own render. Data comes down from `walletsState`, while presses
 * go to the navigation callbacks or back into that state. The layout itself stores only whether
 * the list of filters is open.
 */
import { useRoute } from "@react-navigation/native";
import { expr } from "common";
import { variance } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { type ReactNode, useCallback, useState } from "react";
import { View } from "react-native";
import { Container } from "ui";
import { useAppNavigation } from "../../../appNavigation";
import type { WalletNewsItem, WalletTip } from "../news";
import { useRefreshWallets } from "../useRefreshWallets";
import { useWalletNavigation } from "../useWalletNavigation";
import { WalletList } from "../walletList";
import { WalletListHeader } from "../walletListHeader";
import { WalletsSlider } from "../walletsSlider";

interface Props {
  // `MainLayout` passes the news and tips, but this layout doesn't show them.
  news?: readonly WalletNewsItem[];
  tips?: readonly WalletTip[];
  children: ReactNode;
}

/** A page of the wide layout, with the user's wallets next to it. */
export const WideWalletLayout = observer(function WideWalletLayout({ children }: Props) {
  const { walletsState } = useRoot();
  const appNavigation = useAppNavigation();
  // The header's `onFilterPress` toggles this, and the popup uses the same callback to close
  // itself. It must therefore stay a toggle that is only called for closing while the popup is
  // open.
  const [isFilterOpened, setFilterOpened] = useState(false);
  const { onWalletSelect, onCurrencyAdd, onBuyCrypto, onLastTransactionPress } = useWalletNavigation();
  useRefreshWallets(useRoute().key);
  const hideWallet = useCallback(
    (id: string) => {
      // The result isn't awaited, so the page closes at once and not after the server's answer.
      void walletsState.hideWallet(id);
      // Leave all pages, because any of them may be about the hidden wallet.
      appNavigation.home();
    },
    [appNavigation, walletsState],
  );
  // Show the card even while the wallets are loading, so that they appear in their final position.
  const hasWallets = expr(() => walletsState.getWallets()?.length !== 0);
  // `hasWallets` is false only for a loaded, empty list, because the length is `undefined` during
  // loading. Hiding the last wallet thus removes the list's card but keeps the one with the total.
  return (
    <Columns>
      <AsideColumn testID="beside-page">
        <WalletsSlider getWallet={walletsState.getTotal} onLastTransactionPress={onLastTransactionPress} />
        {hasWallets && (
          <CurrencyCard>
            <WalletListHeader
              getWalletCount={() => walletsState.getWallets()?.length}
              selectedFilterOption={walletsState.walletsFilterOption}
              isFilterOpened={isFilterOpened}
              onFilterPress={
                walletsState.isWalletsFilterAvailable
                  ? () => setFilterOpened((isOpened) => !isOpened)
                  : undefined
              }
              handleFilterOptionPress={(option) => {
                // Choosing a filter changes the shared state, which the title and the options
                // read, and then closes the popup.
                walletsState.walletsFilterOption = option;
                setFilterOpened(false);
              }}
              onAddCurrencyPress={onCurrencyAdd}
              onBuyCrypto={onBuyCrypto}
            />
            <WalletList
              getWallets={walletsState.getWallets}
              hideWallet={hideWallet}
              onWalletPress={onWalletSelect}
            />
          </CurrencyCard>
        )}
      </AsideColumn>
      <MainColumn>{children}</MainColumn>
    </Columns>
  );
});

const Columns = variance(Container)(() => ({
  root: { flex: 1, flexDirection: "row", gap: 25, paddingTop: 20, paddingBottom: 30 },
}));

/**
 * The wallets keep a fixed width of 410, and `MainColumn` takes what remains after the gap of 25.
 */
const AsideColumn = variance(View)(() => ({ root: { gap: 20, width: 410 } }));

const MainColumn = variance(View)(() => ({ root: { flex: 1 } }));

/**
 * `flex` gives the list the height left below the balance card, and `overflow` clips the header
 * and rows to the rounded corners. The shadow is the `blackout` colour at 15% opacity, written as
 * a hex value with an alpha part.
 */
const CurrencyCard = variance(View)(({ palette, chroma }) => ({
  root: {
    flex: 1,
    overflow: "hidden",
    borderWidth: 1,
    borderColor: palette.uiSecondary,
    borderRadius: 10,
    boxShadow: `0px 2px 10px ${chroma(palette.blackout).alpha(0.15).hex()}`,
    backgroundColor: palette.background,
  },
}));
