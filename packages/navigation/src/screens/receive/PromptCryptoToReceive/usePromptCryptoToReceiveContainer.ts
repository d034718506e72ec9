/*
 * Turns the picker state and the route into props for the selection screen. The route holds the
 * active tab and whether the initial choice has been made, so the handlers change these by
 * navigating or saving in the route rather than through local state. A press on a currency goes
 * through `submit`, which prepares the wallet and address before the receive screen opens.
 */
import { type CurrencySelectionItem, DepositType } from "core";
import { filterCurrencySelectionItems, useTabBarLayout } from "ui";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { useCurrencyPicker } from "../../../parts";
import { SelectionForReceiveBindingState } from "./SelectionForReceiveBindingState";

/**
 * The hook below sets `activeTab` only to `ReceiveCrypto` or `BuyCrypto`.
 */
export enum SelectionForReceiveTabKey {
  Unknown = 0,
  OnWallet = 1,
  All = 2,
  ReceiveCrypto = 3,
  BuyCrypto = 4,
}

/**
 * Returns the data and the handlers for choosing the currency to receive or buy, in both layouts. Only use this in
 * observer components.
 */
export function usePromptCryptoToReceiveContainer(screen: ScreenProps<"PromptCryptoToReceive">) {
  const { params } = screen.route;
  const appNavigation = useAppNavigation();
  const { height } = useTabBarLayout();
  const { state, picker } = useCurrencyPicker(SelectionForReceiveBindingState, screen);

  const open = async (item: CurrencySelectionItem, depositType: DepositType) => {
    const receiveParams = await state.submit(item, depositType);
    // Nothing opens if `submit` failed, in which case it has already shown the error, or if an
    // earlier press is still being prepared.
    if (receiveParams) {
      appNavigation.open("ShowQrToReceiveCrypto", receiveParams);
    }
  };
  // Keeps the full list beside the filtered one, so the screen can tell a search without results
  // from a list that has no items.
  const filter = (items: CurrencySelectionItem[] | undefined) => ({
    shown: items,
    filtered: filterCurrencySelectionItems(items, picker.search),
  });
  return {
    ...picker,
    /** Users without a wallet first choose between buying and receiving. */
    isChoiceDue: !params?.isNotEmptyScreen && state.hasNoWallets,
    activeTab:
      params?.activeTab === "buy"
        ? SelectionForReceiveTabKey.BuyCrypto
        : SelectionForReceiveTabKey.ReceiveCrypto,
    // Any tab other than `BuyCrypto` is saved as "receive", which matches how `activeTab` is read
    // above.
    onTabPress: (tab: SelectionForReceiveTabKey) =>
      appNavigation.saveInRoute({
        activeTab: tab === SelectionForReceiveTabKey.BuyCrypto ? "buy" : "receive",
      }),
    userCurrencies: filter(state.userCurrencies),
    availableToReceiveCurrencies: filter(state.availableToReceiveCurrencies),
    availableToBuyCurrencies: filter(state.availableToBuyCurrencies),
    onCurrencyPress: (item: CurrencySelectionItem) => void open(item, DepositType.Receive),
    handleCurrencyBuy: (item: CurrencySelectionItem) => void open(item, DepositType.Buy),
    extra: { bottom: height },
    onBack: () => appNavigation.open("ListWallets"),
    // The flag is needed because the user still has no wallet at this point. Without it, the same
    // choice would appear again.
    goToBuy: () => appNavigation.open("PromptCryptoToReceive", { activeTab: "buy", isNotEmptyScreen: true }),
    onReceivePress: () => appNavigation.open("PromptCryptoToReceive", { isNotEmptyScreen: true }),
  };
}
