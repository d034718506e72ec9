import { expr } from "common";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useTutorialStep } from "ui";
import { useWaysOut } from "../useWaysOut";
import { WalletsScreenLarge } from "./WalletsScreenLarge";

/** The page that the wide layout opens on. The wallets stand beside it. */
export const LargeListWalletsBinding = observer(function LargeListWalletsBinding() {
  const { walletsState } = useRoot();
  const isWalletsEmpty = expr(() => !walletsState.getWallets()?.length);
  const { onBuyCrypto, onReceivePress, onCurrencyAdd, onExchange } = useWaysOut();
  useTutorialStep("buy-tutorial-step-1", !isWalletsEmpty);
  return (
    <WalletsScreenLarge
      isWalletsEmpty={isWalletsEmpty}
      onBuyCryptoPress={onBuyCrypto}
      onReceivePress={onReceivePress}
      onAddWallet={onCurrencyAdd}
      onExchange={onExchange}
    />
  );
});
