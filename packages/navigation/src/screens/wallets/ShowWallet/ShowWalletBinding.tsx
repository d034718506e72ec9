import { CommonActions } from "@react-navigation/native";
import { ROOT } from "core";
import { observer } from "mobx-react-lite";
import type { PhoneScreenProps } from "../../../way";
import { CurrencyScreen } from "./CurrencyScreen";
import { useShowWallet } from "./useShowWallet";

export const ShowWalletBinding = observer(function ShowWalletBinding(screen: PhoneScreenProps<"ShowWallet">) {
  const wallet = useShowWallet(screen, (walletId) => {
    const state = { index: 0, routes: [{ name: "ListHistory", params: { walletId } }] };
    screen.navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: ROOT, state }] }));
  });
  return <CurrencyScreen {...wallet} />;
});
