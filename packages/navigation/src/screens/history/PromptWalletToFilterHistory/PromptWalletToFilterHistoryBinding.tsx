import { type CurrencySelectionItem, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { EXTRA_BOTTOM_OFFSET } from "ui";
import {
  CurrencyPicker,
  type PhoneScreenProps,
  useCurrencyPicker,
  useStackNavigateBack,
  type WidePageProps,
} from "../../../helpers";
import { goBackOrTo } from "../goBackOrTo";
import { pickFilter } from "../historyFilter";
import { SelectionForHistoryFilterBindingState } from "./SelectionForHistoryFilterBindingState";

/** Narrows the history to one wallet, in either layout. */
export const PromptWalletToFilterHistoryBinding = observer(function PromptWalletToFilterHistoryBinding({
  navigation,
  route: { params },
}: PhoneScreenProps<"PromptWalletToFilterHistory"> | WidePageProps<"PromptWalletToFilterHistory">) {
  const strings = useStrings();
  const { walletsState } = useRoot();
  const state = useCurrencyPicker(SelectionForHistoryFilterBindingState);
  const navigateBack = useStackNavigateBack(navigation);
  const select = (walletId?: string) =>
    navigateBack("ListHistoryFilters", { ...pickFilter(params), walletId });
  return (
    <CurrencyPicker
      withSecondaryBackground
      title={strings["currencySelection.useFilterCoins"]}
      currencies={state.currencies}
      totalShownCurrencies={walletsState.getTotal()}
      search={params?.search}
      onSearchChange={(search) => navigation.setParams({ search })}
      getIsRefreshing={state.getIsRefreshing}
      onRefresh={state.manualRefresh}
      onCurrencyPress={({ walletId }: CurrencySelectionItem) => select(walletId)}
      onAllPress={() => select()}
      onBack={() => goBackOrTo("ListHistoryFilters", navigation)}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
    />
  );
});
