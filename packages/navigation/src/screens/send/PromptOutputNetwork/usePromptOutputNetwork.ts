import type { NetworkEntry } from "api";
import { getDefaultAddressParams, useRoot } from "core";
import { useCallback } from "react";
import {
  type PhoneScreenProps,
  useLoadWhenReady,
  useStackNavigateBack,
  type WidePageProps,
} from "../../../helpers";

/** The networks on which a currency can be sent. For observing views. */
export function usePromptOutputNetwork({
  navigation,
  route: { params },
}: PhoneScreenProps<"PromptOutputNetwork"> | WidePageProps<"PromptOutputNetwork">) {
  const { currencyStore } = useRoot();
  useLoadWhenReady(useCallback(() => void currencyStore.refreshCryptoCurrencies(), [currencyStore]));
  const navigateBack = useStackNavigateBack(navigation);
  const { addressCurrency, addressNetwork, addressTo, amount, currency, isEditable } = params;
  return {
    currency: addressCurrency,
    network: addressNetwork,
    networks: currencyStore.getCryptoCurrency(currency)?.options.currencies_out,
    onSelect: (entry: NetworkEntry) => {
      const entryParams = getDefaultAddressParams(entry);
      // The confirmation checks the address on its new network.
      if (isEditable && addressTo && amount) {
        navigateBack("PromptConfirmationToSendCrypto", { ...params, ...entryParams, addressTo, amount });
      } else {
        navigateBack("PromptOutputAddress", { ...params, ...entryParams });
      }
    },
  };
}
