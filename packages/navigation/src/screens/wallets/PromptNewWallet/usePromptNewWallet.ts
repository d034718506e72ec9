/*
 * Builds the picker's props from one SelectionForAddBindingState for phone and wide screens alike.
 * The props named here come after the spread and so win over those of the shared picker. The list
 * is read from the state during rendering, so the calling component must be an observer to follow
 * its changes.
 */
import type { CurrencySelectionItem } from "core";
import { EXTRA_BOTTOM_OFFSET, SafeAreaInset } from "ui";
import { useCurrencyPicker } from "../../../parts";
import { type PhoneScreenProps, replaceScreen, type WidePageProps } from "../../../way";
import { SelectionForAddBindingState } from "./SelectionForAddBindingState";

/** What the picker shows and does in either layout. */
export function usePromptNewWallet(
  screen: PhoneScreenProps<"PromptNewWallet"> | WidePageProps<"PromptNewWallet">,
) {
  const { navigation } = screen;
  const { state, picker } = useCurrencyPicker(SelectionForAddBindingState, screen);
  return {
    ...picker,
    currencies: state.currencies,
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
