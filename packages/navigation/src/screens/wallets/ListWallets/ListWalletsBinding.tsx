import { expr } from "common";
import { type CurrencyListItemData, type ScreenName, useGetIsReadyToMakeRequests, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useCallback, useMemo } from "react";
import { useTabBarLayout, useTutorialStep } from "ui";
import { type PhoneTabProps, useCanOpen, useLoadWhenReady, useRetryAfterTimeout } from "../../../helpers";
import { SmallWalletsScreen, WalletListFilter } from "./SmallWalletsScreen";

type Props = PhoneTabProps<"ListWallets">;

/** The screen that the app opens on. */
export const ListWalletsBinding = observer(function ListWalletsBinding({ navigation }: Props) {
  const { walletsState } = useRoot();
  const getIsReady = useGetIsReadyToMakeRequests();
  const refresh = useFreshWallets();
  const waysOut = useWaysOut(navigation);
  const { height } = useTabBarLayout();
  const hasWallets = expr(() => Boolean(walletsState.getWallets()?.length));
  useTutorialStep("buy-tutorial-step-1", hasWallets);
  return (
    <SmallWalletsScreen
      getTotal={walletsState.getTotal}
      getWallets={walletsState.getWallets}
      getIsLoading={walletsState.getIsLoading}
      getIsManualRefresh={walletsState.getIsManualRefresh}
      getIsReady={getIsReady}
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

/** Keeps the wallets current while the screen is in view. Gives what loads them when the user asks for it. */
function useFreshWallets(): () => void {
  const { rpcTimeoutErrorVisibility, walletsState } = useRoot();
  const load = useCallback(
    async (signal: AbortSignal, refresh = walletsState.manualRefresh) => {
      await refresh({ signal });
      if (!signal.aborted && !walletsState.isTimeoutError && !walletsState.getWallets()) {
        // The server refused. Without a way to try again the list would seem to load for ever.
        rpcTimeoutErrorVisibility.registerAction(() => load(signal));
      }
    },
    [rpcTimeoutErrorVisibility, walletsState],
  );
  const getSignal = useLoadWhenReady(
    useCallback(
      (signal) => {
        void load(signal, walletsState.refresh);
        walletsState.activateBackgroundRefresh();
        return () => walletsState.deactivateBackgroundRefresh();
      },
      [load, walletsState],
    ),
  );
  const reload = useCallback(() => {
    const signal = getSignal();
    if (signal) {
      void load(signal);
    }
  }, [load, getSignal]);
  useRetryAfterTimeout(walletsState, reload);
  return reload;
}

/** Where the screen leads. What would lead to a screen that does not exist is missing. */
function useWaysOut(navigation: Props["navigation"]) {
  const canOpen = useCanOpen();
  return useMemo(() => {
    const to = <F,>(name: ScreenName, open: F) => (canOpen(name) ? open : undefined);
    return {
      onWalletSelect: to("ShowWallet", ({ id, cryptoCurrencyCode }: CurrencyListItemData) =>
        navigation.navigate("ShowWallet", { walletId: id, currencyCode: cryptoCurrencyCode }),
      ),
      onCurrencyAdd: to("PromptNewWallet", () => navigation.navigate("PromptNewWallet")),
      onBuyCrypto: to("PromptCryptoToReceive", () =>
        navigation.navigate("PromptCryptoToReceive", { activeTab: "buy", isNotEmptyScreen: true }),
      ),
      onReceivePress: to("PromptCryptoToReceive", () =>
        navigation.navigate("PromptCryptoToReceive", { isNotEmptyScreen: true }),
      ),
      onLastTransactionPress: to("ListHistory", () => navigation.navigate("ListHistory")),
      onFilterPress: to("ListWalletOptions", () => navigation.navigate("ListWalletOptions")),
    };
  }, [navigation, canOpen]);
}
