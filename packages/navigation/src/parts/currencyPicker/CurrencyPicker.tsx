import { observer } from "mobx-react-lite";
import type { ComponentProps, ReactElement } from "react";
import {
  CommonRefreshControl,
  CurrenciesListState,
  CurrencySelectionHeader,
  CurrencySelectionList,
  type CurrencySelectionListItemData,
  CurrencySelectionViewContainer,
  CurrencySkeletonList,
  FilteredToEmptyCurrencySelectionList,
  filterCurrencySelectionItems,
  getCurrenciesListState,
} from "ui";

type ListProps<Item extends CurrencySelectionListItemData> = Omit<
  ComponentProps<typeof CurrencySelectionList<Item>>,
  "currencies" | "refreshControl"
>;

interface Props<Item extends CurrencySelectionListItemData> extends ListProps<Item> {
  /** All currencies that can be chosen. `undefined` until they have been loaded. */
  currencies: readonly Item[] | undefined;
  search?: string;
  onSearchChange: (text: string) => void;
  hideSearch?: boolean;
  withSecondaryBackground?: boolean;
  getIsRefreshing: () => boolean;
  onRefresh: () => void;
  /**
   * Called by the back button, which only the wide layout shows. The button's text is `backTitle`, or `emptyBackTitle`
   * if there is nothing to choose from.
   */
  onBack: () => void;
  backTitle?: string;
  emptyBackTitle?: string;
  /** Shown between the search field and the list. */
  Details?: ReactElement;
  /** Shown instead of the list if there are no currencies at all. */
  Empty?: ReactElement;
  /** Gives the page a warm background colour while there are no currencies at all. */
  isEmptyBrown?: boolean;
}

/** A searchable list for choosing a currency. */
export const CurrencyPicker = observer(function CurrencyPicker<Item extends CurrencySelectionListItemData>({
  currencies,
  search,
  onSearchChange,
  hideSearch = false,
  withSecondaryBackground,
  getIsRefreshing,
  onRefresh,
  onBack,
  backTitle,
  emptyBackTitle = backTitle,
  Details,
  Empty,
  isEmptyBrown = false,
  ...list
}: Props<Item>) {
  const shown = filterCurrencySelectionItems(currencies, search);
  const state = getCurrenciesListState(currencies, shown);
  const isEmpty = state === CurrenciesListState.Empty;
  const refreshControl = <CommonRefreshControl getIsRefreshing={getIsRefreshing} onRefresh={onRefresh} />;
  return (
    <CurrencySelectionViewContainer isBrown={isEmptyBrown && isEmpty}>
      <CurrencySelectionHeader
        title={isEmpty ? emptyBackTitle : backTitle}
        onBackPress={onBack}
        hideSearch={hideSearch || isEmpty}
        withSecondaryBackground={withSecondaryBackground}
        search={search}
        onSearchChange={onSearchChange}
      />
      {Details}
      {state === CurrenciesListState.Loading && (
        <CurrencySkeletonList itemCount={4} refreshControl={refreshControl} />
      )}
      {isEmpty && Empty}
      {state === CurrenciesListState.FilteredToEmpty && (
        <FilteredToEmptyCurrencySelectionList
          allCurrencies={currencies ?? []}
          refreshControl={refreshControl}
          onCurrencyPress={list.onCurrencyPress}
          extra={list.extra}
        />
      )}
      {state === CurrenciesListState.Normal && (
        <CurrencySelectionList {...list} currencies={shown ?? []} refreshControl={refreshControl} />
      )}
    </CurrencySelectionViewContainer>
  );
}) as <Item extends CurrencySelectionListItemData>(props: Props<Item>) => ReactElement;
