/*
 * Connects the list of source currencies to navigation: choosing one opens the exchange form, and
 * the other handlers lead back or to ways of getting funds.
 */
import type { CurrencySelectionItem } from "core";
import { useCurrencyPicker } from "../../../parts";
import type { PhoneTabProps, WidePageProps } from "../../../way";
import { SourcesForExchangeBindingState } from "./SelectionForExchangeBindingState";

/** The first step of an exchange, in either layout. For observing views. */
export function usePromptSourceCryptoToExchangeContainer(
  screen: PhoneTabProps<"PromptSourceCryptoToExchange"> | WidePageProps<"PromptSourceCryptoToExchange">,
) {
  const { navigation } = screen;
  const { state, picker } = useCurrencyPicker(SourcesForExchangeBindingState, screen);
  return {
    ...picker,
    currencies: state.exchangeable,
    onCurrencyPress: ({ walletId }: CurrencySelectionItem) => {
      // The form needs a wallet to pay from, so an item without one does nothing.
      if (walletId !== undefined) {
        // Without a target in the parameters, the form picks one itself, preferring a wallet in
        // another currency.
        navigation.navigate("PromptExchangeReceipt", { walletIdFrom: walletId });
      }
    },
    // The wide layout replaces this handler with its own.
    onBack: () => navigation.goBack(),
    onReceivePress: () =>
      navigation.navigate("PromptCryptoToReceive", { activeTab: "receive", isNotEmptyScreen: true }),
    onBuyCryptoPress: () =>
      navigation.navigate("PromptCryptoToReceive", { activeTab: "buy", isNotEmptyScreen: true }),
  };
}
