import type { CurrencySelectionItem } from "core";
import { EXTRA_BOTTOM_OFFSET, SafeAreaInset } from "ui";
import {
  type PhoneScreenProps,
  replaceScreen,
  useCurrencyPicker,
  type WidePageProps,
} from "../../../helpers";
import { SelectionForAddBindingState } from "./SelectionForAddBindingState";

/** What the picker shows and does in either layout. */
export function usePromptNewWallet({
  navigation,
  route,
}: PhoneScreenProps<"PromptNewWallet"> | WidePageProps<"PromptNewWallet">) {
  const state = useCurrencyPicker(SelectionForAddBindingState);
  return {
    currencies: state.currencies,
    search: route.params?.search,
    onSearchChange: (search: string) => navigation.setParams({ search }),
    getIsRefreshing: state.getIsRefreshing,
    onRefresh: state.manualRefresh,
    insets: SafeAreaInset.BOTTOM,
    extra: { bottom: EXTRA_BOTTOM_OFFSET },
    onCurrencyPress: async (item: CurrencySelectionItem) => {
      const wallet = await state.submit(item);
      // The user may have left meanwhile.
      if (wallet && navigation.isFocused()) {
        replaceScreen(navigation, "ShowWallet", { walletId: wallet.id, currencyCode: wallet.currency });
      }
    },
  };
}
