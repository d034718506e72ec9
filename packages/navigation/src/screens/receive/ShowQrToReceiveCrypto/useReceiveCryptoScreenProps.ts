import type { CryptoCurrency, Wallet } from "api";
import {
  DepositType,
  getDefaultAddressInfo,
  getDefaultAddressParams,
  getDefaultBuyCurrency,
  getDefaultInOutCurrency,
  type RouteParams,
  useRoot,
} from "core";
import { useCallback, useEffect, useState } from "react";
import { useTutorialStep } from "ui";
import { useLoadWhenReady, useRetryAfterTimeout } from "../../../loading";
import type { ReceiveParams } from "../../../parts";
import { useRedirectToNotFoundIfNoAddress, useRedirectToNotFoundIfNoWalletWithId } from "../../../way";
import { BuyLinkBindingState } from "./BuyLinkBindingState";
import { ReceiveCryptoBindingState } from "./ReceiveCryptoBindingState";
import { ReceiveScreenTabKey } from "./ReceiveTabs";

export type AddressListParams = RouteParams<"LIST_INPUT_ADDRESSES_ROUTE">;

interface Navigation {
  params: ReceiveParams;
  listInputAddresses(params: AddressListParams): void;
  promptReceiveNetwork(params: AddressListParams): void;
  promptReceiveCurrency(params: { activeTab: "receive" | "buy" }): void;
  /** Missing while there is no such screen. */
  generatePayMeLink?: (params: { address: string; currency: string }) => void;
  showQr(): void;
  setParams(params: Partial<ReceiveParams>): void;
  goToRoot(): void;
}

/** What the screen shows and does in either layout. For observing views. */
export function useReceiveCryptoScreenProps({
  params,
  listInputAddresses,
  promptReceiveNetwork,
  promptReceiveCurrency,
  generatePayMeLink,
  showQr,
  setParams,
  goToRoot,
}: Navigation) {
  const root = useRoot();
  const { walletId, address, addressNetwork, addressCurrency, depositType } = params;
  const [state] = useState(() => new ReceiveCryptoBindingState(root, params));
  const [buyState] = useState(() => new BuyLinkBindingState(root, params));
  useEffect(() => {
    state.setAddressParams({ walletId, address, addressNetwork, addressCurrency });
    buyState.setPlace({ address, addressNetwork, addressCurrency });
  }, [state, buyState, walletId, address, addressNetwork, addressCurrency]);
  const [activeTab, setActiveTab] = useState(
    depositType === DepositType.Buy ? ReceiveScreenTabKey.Buy : ReceiveScreenTabKey.Receive,
  );
  useTutorialStep("buy-tutorial-step-3", activeTab === ReceiveScreenTabKey.Buy);
  useEffect(() => state.subscribe(), [state]);
  useEffect(() => buyState.subscribe(), [buyState]);
  useLoadWhenReady(useCallback(() => void state.refresh(), [state]));
  useRetryAfterTimeout(state, state.refresh);
  useRedirectToNotFoundIfNoWalletWithId(walletId);
  useRedirectToNotFoundIfNoAddress(walletId, address, addressNetwork);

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
    /** Each side has a network of its own to start with. Without an address there, the one on show stays. */
    onTabChange(key: ReceiveScreenTabKey) {
      const nextType = key === ReceiveScreenTabKey.Buy ? DepositType.Buy : DepositType.Receive;
      const next = state.wallet && findAddressParams(state.wallet, state.crypto, nextType);
      if (next) {
        setParams({ ...next, depositType: nextType });
      }
      setActiveTab(key);
    },
    isFinalMessageShown: params.messageAfterBrowser ?? false,
    hideFinalMessage: () => setParams({ messageAfterBrowser: false }),
    goToRoot,
    shareMessage: root.sharing.shareMessage,
    goToAddresses: () => listInputAddresses(listParams),
    onAddressTypePress: () => promptReceiveNetwork(listParams),
    onCurrencyPress: () => promptReceiveCurrency({ activeTab: "receive" }),
    onBuyCurrencyPress: () => promptReceiveCurrency({ activeTab: "buy" }),
    goToGenerateLink: generatePayMeLink && (() => generatePayMeLink({ address, currency: addressCurrency })),
    showQr,
  };
}

function findAddressParams(wallet: Wallet, currency: CryptoCurrency | undefined, depositType: DepositType) {
  const entry =
    currency &&
    (depositType === DepositType.Buy
      ? getDefaultBuyCurrency(currency)
      : getDefaultInOutCurrency(currency, "in"));
  const found = entry && getDefaultAddressInfo(wallet.addresses, entry.network, entry.default_type, true);
  return found && { address: found.address, ...getDefaultAddressParams(entry) };
}
