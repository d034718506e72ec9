/*
 * Connects the wide layout's route to `CurrencyScreen`. `useShowWallet` supplies all the props,
 * and the history opens through this page's own navigation. A different `walletId` changes the
 * key, which remounts `OneWallet` with a fresh state.
 */
import { observer } from "mobx-react-lite";
import type { WidePageProps } from "../../../way";
import { CurrencyScreen } from "./CurrencyScreen";
import { useShowWallet } from "./useShowWallet";

/** The page stays while the user goes through the wallets beside it. */
export function LargeShowWalletBinding(screen: WidePageProps<"ShowWallet">) {
  return <OneWallet key={screen.route.params.walletId} screen={screen} />;
}

const OneWallet = observer(function OneWallet({ screen }: { screen: WidePageProps<"ShowWallet"> }) {
  const wallet = useShowWallet(screen, (walletId) => screen.navigation.navigate("ListHistory", { walletId }));
  return <CurrencyScreen {...wallet} />;
});
