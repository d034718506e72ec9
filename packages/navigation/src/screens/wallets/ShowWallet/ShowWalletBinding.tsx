/*
 * Connects the `ShowWallet` route to `CurrencyScreen` and decides where each of its actions leads.
 * The route's `walletId` and `period` create the state, effects keep it subscribed and in step
 * with the period, and the screen's callbacks navigate or write back to the route. The layout
 * matters for forms and the history, which open differently on the phone.
 */
import { RateHistoryPeriod } from "api";
import { isEnoughMoneyForSendOrExchange } from "common";
import { useNavigatePurgingDuplicates } from "common/views";
import { DepositType, getDefaultAddressParams, getDefaultInOutCurrency, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useState } from "react";
import {
  goToSmallHomeStackTab,
  type ScreenProps,
  useAppNavigation,
  useCurrentScreen,
  useRedirectToNotFoundIfNoWalletWithId,
} from "../../../appNavigation";
import { useLoadWhenReady, useRetryWithWalletRefresh } from "../../../loading";
import { useCopyToClipboard } from "../../../parts";
import { CurrencyBindingStateService } from "./CurrencyBindingStateService";
import { CurrencyScreen } from "./CurrencyScreen";

/**
 * Creates a new state for each wallet, because in wide windows this page stays open while the user selects other
 * wallets next to it.
 */
export function ShowWalletBinding(screen: ScreenProps<"ShowWallet">) {
  return <OneWallet key={screen.route.params.walletId} {...screen} />;
}

const OneWallet = observer(function OneWallet({ navigation, route: { params } }: ScreenProps<"ShowWallet">) {
  const root = useRoot();
  const appNavigation = useAppNavigation();
  const { walletId, period = RateHistoryPeriod.Month } = params;
  // The initializer runs once per mount, so a later `period` arrives only through the effect
  // below. A new `walletId` needs the remount that the key causes.
  const [state] = useState(() => new CurrencyBindingStateService(root, walletId, period));
  useEffect(() => state.changeGraphPeriod(period), [state, period]);
  // Returns the unsubscribe function to React, which calls it when the page unmounts.
  useEffect(() => state.subscribe(), [state]);
  // `useCallback` keeps the function the same between renders, so that a render alone doesn't look
  // like a new loader.
  useLoadWhenReady(useCallback(() => void state.refresh(), [state]));
  useRetryWithWalletRefresh(state, state.refresh);
  useRedirectToNotFoundIfNoWalletWithId(walletId);

  const { isLarge } = root.layoutHelperState;
  // Called in both layouts, because a hook can't depend on `isLarge`.
  const openWithoutDuplicate = useNavigatePurgingDuplicates(useCurrentScreen());
  // On the phone, this replaces a form that is already open below this screen, so that the back button doesn't return to
  // it later.
  const openForm: typeof appNavigation.open = isLarge ? appNavigation.open : openWithoutDuplicate;

  const copy = useCopyToClipboard();
  const { addressInfo, crypto, wallet } = state;
  // Without parameters nothing opens. That happens when creating the address fails, or when an
  // earlier tap is still being handled.
  const receive = async (depositType: DepositType) => {
    const receiveParams = await state.prepareReceiveParams(depositType);
    if (receiveParams) {
      appNavigation.open("ShowQrToReceiveCrypto", receiveParams);
    }
  };
  return (
    <CurrencyScreen
      state={state}
      onCopy={() => copy(addressInfo?.address ?? "")}
      onGraphPeriodChange={(next) => appNavigation.saveInRoute({ period: next })}
      actions={{
        buy: () => void receive(DepositType.Buy),
        receive: () => void receive(DepositType.Receive),
        // Does nothing until the currency is loaded, or if it has no default entry for outgoing
        // transfers.
        send: () => {
          const entry = crypto && getDefaultInOutCurrency(crypto, "out");
          if (entry) {
            openForm("PromptOutputAddress", { walletId, ...getDefaultAddressParams(entry) });
          }
        },
        // Names a second wallet only if this one doesn't hold enough: the first other one in the
        // list. With wallets A, B and C and this being B, that is A. It stays `undefined` if there
        // is no other wallet.
        exchange: () => {
          const isEnough = wallet !== undefined && isEnoughMoneyForSendOrExchange(wallet);
          const other = root.walletStore.getWallets()?.find(({ id }) => id !== walletId);
          openForm("PromptExchangeReceipt", {
            walletIdFrom: walletId,
            walletIdTo: isEnough ? undefined : other?.id,
          });
        },
        history: () => {
          if (isLarge) {
            appNavigation.open("ListHistory", { walletId });
          } else {
            // Reset the history tab, because it might still have filters from an earlier visit.
            goToSmallHomeStackTab("ListHistory", navigation, { walletId });
          }
        },
      }}
    />
  );
});
