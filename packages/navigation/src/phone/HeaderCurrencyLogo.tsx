import { type RouteProp, useRoute } from "@react-navigation/native";
import { type Root, type ScreenParams, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { CurrencyCircleLogo } from "ui";

/** The currency's logo in the navigation bar of a wallet. */
export const HeaderCurrencyLogo = observer(function HeaderCurrencyLogo() {
  const { params } = useRoute<RouteProp<ScreenParams, "ShowWallet">>();
  return <CurrencyCircleLogo code={getWalletCurrency(useRoot(), params) ?? ""} size={22} />;
});

/**
 * Returns the currency of the wallet itself. The currency in the route may be wrong, because anyone can make up a link.
 */
export function getWalletCurrency(
  { walletStore }: Root,
  { walletId }: ScreenParams["ShowWallet"],
): string | undefined {
  return walletStore.getWalletById(walletId)?.currency;
}
