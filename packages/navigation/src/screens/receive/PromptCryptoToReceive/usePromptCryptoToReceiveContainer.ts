import { type CurrencySelectionItem, DepositType, type ScreenParams } from "core";
import { useEffect, useState } from "react";
import { filterCurrencySelectionItems } from "ui";
import { type ReceiveParams, useCurrencyPicker } from "../../../helpers";
import { SelectionForReceiveBindingState } from "./SelectionForReceiveBindingState";

export enum SelectionForReceiveTabKey {
  Unknown = 0,
  OnWallet = 1,
  All = 2,
  ReceiveCrypto = 3,
  BuyCrypto = 4,
}

interface Navigation {
  params: ScreenParams["PromptCryptoToReceive"];
  setParams(params: { search: string }): void;
  isFocused(): boolean;
  goBack(): void;
  showQrToReceiveCrypto(params: ReceiveParams): void;
  goToBuy(): void;
  onReceivePress(): void;
}

/** What the picker shows and does in either layout. For observing views. */
export function usePromptCryptoToReceiveContainer({
  params,
  setParams,
  isFocused,
  goBack,
  showQrToReceiveCrypto,
  goToBuy,
  onReceivePress,
}: Navigation) {
  const { state, picker } = useCurrencyPicker(SelectionForReceiveBindingState, {
    navigation: { setParams },
    route: { params },
  });
  const activeTabParam = params?.activeTab;
  const [activeTab, setActiveTab] = useState(() => toTab(activeTabParam));
  useEffect(() => setActiveTab(toTab(activeTabParam)), [activeTabParam]);

  const open = async (item: CurrencySelectionItem, depositType: DepositType) => {
    const receiveParams = await state.submit(item, depositType);
    if (receiveParams && isFocused()) {
      showQrToReceiveCrypto(receiveParams);
    }
  };
  const filter = (items: CurrencySelectionItem[] | undefined) => ({
    shown: items,
    filtered: filterCurrencySelectionItems(items, picker.search),
  });
  return {
    ...picker,
    /** A user without any wallet chooses first between buying and receiving. */
    isChoiceDue: !params?.isNotEmptyScreen && !state.hasWallets && !state.getIsLoading(),
    activeTab,
    onTabPress: setActiveTab,
    userCurrencies: filter(state.userCurrencies),
    availableToReceiveCurrencies: filter(state.availableToReceiveCurrencies),
    availableToBuyCurrencies: filter(state.availableToBuyCurrencies),
    onCurrencyPress: (item: CurrencySelectionItem) => void open(item, DepositType.Receive),
    handleCurrencyBuy: (item: CurrencySelectionItem) => void open(item, DepositType.Buy),
    onBack: goBack,
    goToBuy,
    onReceivePress,
  };
}

function toTab(activeTab: "receive" | "buy" | undefined): SelectionForReceiveTabKey {
  return activeTab === "buy" ? SelectionForReceiveTabKey.BuyCrypto : SelectionForReceiveTabKey.ReceiveCrypto;
}
