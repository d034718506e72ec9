import { type RouteProp, useRoute } from "@react-navigation/native";
import { type Root, type ScreenParams, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { CurrencyCircleLogo } from "ui";

/** The currency's logo in the navigation bar of a wallet. */
export const BarCurrencyLogo = observer(function BarCurrencyLogo() {
  const { params } = useRoute<RouteProp<ScreenParams, "ShowWallet">>();
  return <CurrencyCircleLogo code={getWalletTitle(useRoot(), params) ?? ""} size={22} />;
});

/** Returns the currency of the wallet itself. The route's own text may come from a link, which anyone can make up. */
export function getWalletTitle(
  { walletStore }: Root,
  { walletId }: ScreenParams["ShowWallet"],
): string | undefined {
  return walletStore.getWalletById(walletId)?.currency;
}
