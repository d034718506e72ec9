/*
 * Creates the state of one wallet and returns it with the callbacks that `CurrencyScreen` takes as
 * props. Effects subscribe the state, load it and pass on the route's period, while the actions
 * navigate with what the state holds at the last render. The caller must remount when `walletId`
 * changes, as `LargeShowWalletBinding` does with a key.
 */
import { RateHistoryPeriod } from "api";
import { isEnoughMoneyForSendOrExchange } from "common";
import { DepositType, getDefaultAddressParams, getDefaultInOutCurrency, useRoot } from "core";
import { useCallback, useEffect, useState } from "react";
import { useLoadWhenReady, useRetryWithWallets } from "../../../loading";
import { useCopy } from "../../../parts";
import {
  type PhoneScreenProps,
  useRedirectToNotFoundIfNoWalletWithId,
  type WidePageProps,
} from "../../../way";
import { CurrencyBindingStateService } from "./CurrencyBindingStateService";

/** One wallet, and where it leads in either layout. For observing views. */
export function useShowWallet(
  { navigation, route: { params } }: PhoneScreenProps<"ShowWallet"> | WidePageProps<"ShowWallet">,
  openHistory: (walletId: string) => void,
) {
  const root = useRoot();
  const { walletId, period = RateHistoryPeriod.Month } = params;
  // Built once per mount. Later arguments are ignored here, so changes of the period go through
  // the next effect.
  const [state] = useState(() => new CurrencyBindingStateService(root, walletId, period));
  useEffect(() => state.changeGraphPeriod(period), [state, period]);
  // The returned function ends the subscription on unmount.
  useEffect(() => state.subscribe(), [state]);
  useLoadWhenReady(useCallback(() => void state.refresh(), [state]));
  useRetryWithWallets(state, state.refresh);
  useRedirectToNotFoundIfNoWalletWithId(walletId);

  const copy = useCopy();
  // Read during the render, so the calling component has to be an observer to get fresh values
  // into the callbacks below.
  const { addressInfo, crypto, wallet } = state;
  const receive = async (depositType: DepositType) => {
    const receiveParams = await state.provideReceiveParams(depositType);
    // The user may have left meanwhile.
    if (receiveParams && navigation.isFocused()) {
      navigation.navigate("ShowQrToReceiveCrypto", receiveParams);
    }
  };
  return {
    state,
    onCopy: () => copy(addressInfo?.address ?? ""),
    // Only the route changes here. The new parameter causes a render, and the effect above then
    // hands the period to the state.
    onGraphPeriodChange: (next: RateHistoryPeriod) => navigation.setParams({ period: next }),
    actions: {
      buy: () => void receive(DepositType.Buy),
      receive: () => void receive(DepositType.Receive),
      // Without a loaded currency or a default outgoing entry, the press has no effect.
      send: () => {
        const entry = crypto && getDefaultInOutCurrency(crypto, "out");
        if (entry) {
          navigation.navigate("PromptOutputAddress", { walletId, ...getDefaultAddressParams(entry) });
        }
      },
      exchange: () => {
        const isEnough = wallet !== undefined && isEnoughMoneyForSendOrExchange(wallet);
        const other = root.walletStore.getWallets()?.find(({ id }) => id !== walletId);
        navigation.navigate("PromptExchangeReceipt", {
          walletIdFrom: walletId,
          walletIdTo: isEnough ? undefined : other?.id,
        });
      },
      // The caller decides how the history opens, since that depends on the layout.
      history: () => openHistory(walletId),
    },
  };
}
