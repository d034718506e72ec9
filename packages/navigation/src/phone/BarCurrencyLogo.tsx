import { type RouteProp, useRoute } from "@react-navigation/native";
import { type Root, type ScreenParams, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { CurrencyCircleLogo } from "ui";

/** Stands in the bar over a wallet. */
export const BarCurrencyLogo = observer(function BarCurrencyLogo() {
  const { params } = useRoute<RouteProp<ScreenParams, "ShowWallet">>();
  return <CurrencyCircleLogo code={getWalletTitle(useRoot(), params) ?? ""} size={22} />;
});

/** By the wallet itself: a link may say anything. */
export function getWalletTitle(
  { walletStore }: Root,
  { walletId }: ScreenParams["ShowWallet"],
): string | undefined {
  return walletStore.getWalletById(walletId)?.currency;
}
