import type { CurrencySelectionItem } from "core";
import { type PhoneTabProps, useCurrencyPicker, type WidePageProps } from "../../../helpers";
import { SourcesForExchangeBindingState } from "./SelectionForExchangeBindingState";

/** The first step of an exchange, in either layout. For observing views. */
export function usePromptSourceCryptoToExchangeContainer({
  navigation,
  route: { params },
}: PhoneTabProps<"PromptSourceCryptoToExchange"> | WidePageProps<"PromptSourceCryptoToExchange">) {
  const state = useCurrencyPicker(SourcesForExchangeBindingState);
  return {
    currencies: state.exchangeable,
    search: params?.search,
    onSearchChange: (search: string) => navigation.setParams({ search }),
    getIsRefreshing: state.getIsRefreshing,
    onRefresh: state.manualRefresh,
    onCurrencyPress: ({ walletId }: CurrencySelectionItem) => {
      if (walletId !== undefined) {
        navigation.navigate("PromptExchangeReceipt", { walletIdFrom: walletId });
      }
    },
    onBack: () => navigation.goBack(),
    onReceivePress: () =>
      navigation.navigate("PromptCryptoToReceive", { activeTab: "receive", isNotEmptyScreen: true }),
    onBuyCryptoPress: () =>
      navigation.navigate("PromptCryptoToReceive", { activeTab: "buy", isNotEmptyScreen: true }),
  };
}
