/*
 * Connects the currency picker to the user's wallets and returns the chosen one to the filter
 * page. The state class supplies the items, and the picker hook supplies the remaining props,
 * which are spread first so that the props written out here win. Without any wallets, the empty
 * view offers to add one.
 */
import { type CurrencySelectionItem, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { EXTRA_BOTTOM_OFFSET } from "ui";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { CurrencyPicker, EmptyWalletList, useCurrencyPicker } from "../../../parts";
import { getFilterFromParams } from "../historyFilter";
import { SelectionForHistoryFilterBindingState } from "./SelectionForHistoryFilterBindingState";

/** Lets the user limit the history to one wallet, in both layouts. */
export const PromptWalletToFilterHistoryBinding = observer(function PromptWalletToFilterHistoryBinding(
  screen: ScreenProps<"PromptWalletToFilterHistory">,
) {
  const strings = useStrings();
  const { walletsState } = useRoot();
  const { state, picker } = useCurrencyPicker(SelectionForHistoryFilterBindingState, screen);
  const appNavigation = useAppNavigation();
  // Called without an ID for all wallets. The undefined walletId then still overwrites the one
  // from the params, so the earlier limit is removed and the other filters stay.
  const select = (walletId?: string) =>
    appNavigation.backWith("ListHistoryFilters", { ...getFilterFromParams(screen.route.params), walletId });
  return (
    <CurrencyPicker
      {...picker}
      withSecondaryBackground
      title={strings["currencySelection.useFilterCoins"]}
      currencies={state.currencies}
      totalShownCurrencies={walletsState.getTotal()}
      onCurrencyPress={({ walletId }: CurrencySelectionItem) => select(walletId)}
      onAllPress={() => select()}
      onBack={appNavigation.back}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
      Empty={<EmptyWalletList onAddPress={() => appNavigation.open("PromptNewWallet")} />}
    />
  );
});
