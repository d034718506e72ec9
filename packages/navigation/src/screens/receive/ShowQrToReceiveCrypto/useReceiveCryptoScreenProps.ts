import { useFocusEffect } from "@react-navigation/native";
import type { CryptoCurrency, Wallet } from "api";
import { DepositType, getDefaultAddressInfo, getDefaultAddressParams, useRoot } from "core";
import { useCallback, useEffect, useState } from "react";
import { useSetTutorialStep } from "ui";
import {
  useAppNavigation,
  useRedirectToNotFoundIfNoAddress,
  useRedirectToNotFoundIfNoWalletWithId,
  useSaveDraft,
} from "../../../appNavigation";
import { useLoadWithRetryPrompt } from "../../../loading";
import { getDefaultDepositNetwork, type ReceiveParams } from "../../../parts";
import { BuyLinkBindingState } from "./BuyLinkBindingState";
import { ReceiveCryptoBindingState } from "./ReceiveCryptoBindingState";
import { ReceiveScreenTabKey } from "./ReceiveTabs";

/** Returns the data and the handlers for the receive screen, in both layouts. Only use this in observer components. */
export function useReceiveCryptoScreenProps(params: ReceiveParams) {
  const root = useRoot();
  const appNavigation = useAppNavigation();
  const { walletId, address, addressNetwork, addressCurrency, depositType } = params;
  const [state] = useState(() => new ReceiveCryptoBindingState(root, params));
  const [buyState] = useState(() => new BuyLinkBindingState(root, params, params.amount));
  useEffect(() => {
    state.setAddressParams({ walletId, address, addressNetwork, addressCurrency });
    buyState.setPlace({ address, addressNetwork, addressCurrency });
  }, [state, buyState, walletId, address, addressNetwork, addressCurrency]);
  const [activeTab, setActiveTab] = useState(
    depositType === DepositType.Buy ? ReceiveScreenTabKey.Buy : ReceiveScreenTabKey.Receive,
  );
  useSetTutorialStep("buy-tutorial-step-3", activeTab === ReceiveScreenTabKey.Buy);
  useFocusEffect(useCallback(() => buyState.subscribe(), [buyState]));
  useLoadWithRetryPrompt(state.loadFailureFlag, state.refresh);
  useRedirectToNotFoundIfNoWalletWithId(walletId);
  useRedirectToNotFoundIfNoAddress(walletId, address, addressNetwork, addressCurrency);

  // Keep the amount while the user chooses another network. In the wide layout, the list of networks is another page.
  useSaveDraft(() => appNavigation.saveInRoute({ amount: buyState.amount }));

  const listParams = {
    walletId,
    address,
    addressNetwork,
    addressCurrency,
    depositType,
    networkFilter: addressNetwork,
    currencyFilter: addressCurrency,
  };
  return {
    state,
    buyState,
    activeTab,
    /**
     * Switches to an address on the new tab's default network. If the wallet has no address on this network, the
     * current address stays.
     */
    onTabChange(key: ReceiveScreenTabKey) {
      const { crypto, wallet } = state;
      if (!wallet) {
        // Don't switch before the wallet has been loaded. Otherwise, the tab would show an address on the wrong
        // network.
        return;
      }
      const nextType = key === ReceiveScreenTabKey.Buy ? DepositType.Buy : DepositType.Receive;
      const next = findAddressParams(wallet, crypto, nextType);
      appNavigation.saveInRoute({ ...next, depositType: nextType });
      setActiveTab(key);
    },
    isFinalMessageShown: params.messageAfterBrowser ?? false,
    hideFinalMessage: () => appNavigation.saveInRoute({ messageAfterBrowser: false }),
    goToRoot: appNavigation.home,
    shareMessage: root.sharing.shareMessage,
    goToAddresses: () => appNavigation.open("ListInputAddresses", listParams),
    onAddressTypePress: () => appNavigation.open("PromptReceiveNetwork", listParams),
    onCurrencyPress: () => appNavigation.open("PromptCryptoToReceive", { activeTab: "receive" }),
    onBuyCurrencyPress: () => appNavigation.open("PromptCryptoToReceive", { activeTab: "buy" }),
    goToGenerateLink: () => appNavigation.open("GeneratePayMeLink", { address, currency: addressCurrency }),
    showQr: () => appNavigation.open("ShowQr", params),
  };
}

function findAddressParams(wallet: Wallet, currency: CryptoCurrency | undefined, depositType: DepositType) {
  const entry = currency && getDefaultDepositNetwork(currency, depositType);
  const found = entry && getDefaultAddressInfo(wallet.addresses, entry.network, entry.default_type, true);
  return found && { address: found.address, ...getDefaultAddressParams(entry) };
}
