/*
 * Holds the logic of the filters page for both the phone and the wide layout. The layouts may
 * return to the history in different ways, so that step is passed in, while the prompts open
 * through the `navigation` of the given screen. Accepting and resetting take the same way back and
 * differ only in the filter they carry.
 */
import { useRoot } from "core";
import { useCallback } from "react";
import { useLoadWhenReady } from "../../../loading";
import type { PhoneScreenProps, WidePageProps } from "../../../way";
import { type HistoryFilter, pickFilter, toChosenFilter, toStatementSelection } from "../historyFilter";
import { useStatementOrder } from "../useStatementOrder";
import { HistoryFilterScreen } from "./HistoryFilterScreen";

interface Props {
  screen: PhoneScreenProps<"ListHistoryFilters"> | WidePageProps<"ListHistoryFilters">;
  navigateBackToHistory: (filter: HistoryFilter) => void;
}

export function ListHistoryFiltersContainer({ screen: { navigation, route }, navigateBackToHistory }: Props) {
  const { currencyStore, time, transactionReportHelper, walletStore } = useRoot();
  // Derived again from the params on each render, so a prompt changes the filter by changing the
  // params of this route.
  const filter = pickFilter(route.params);
  const showStatement = useStatementOrder(navigation);
  useLoadWhenReady(
    useCallback(
      (signal) => {
        void walletStore.refreshWallets({ signal });
        void currencyStore.refreshCryptoCurrencies({ signal });
      },
      [walletStore, currencyStore],
    ),
  );
  // The end date may have been filled in by the history, so accepting passes the filter through
  // `toChosenFilter` with the current time first.
  return (
    <HistoryFilterScreen
      filter={filter}
      goToCurrencyList={() => navigation.navigate("PromptWalletToFilterHistory", filter)}
      goToOperationList={() => navigation.navigate("PromptTransactionKindToFilterHistory", filter)}
      goToDateSelection={() => navigation.navigate("PromptPeriodToFilterHistory", filter)}
      onAccept={() => navigateBackToHistory(toChosenFilter(filter, time.now()))}
      onReset={() => navigateBackToHistory(pickFilter())}
      onTransactionReport={() => {
        const walletIds = (walletStore.getWallets() ?? []).map(({ id }) => id);
        const selection = toStatementSelection(filter, walletIds, time.now());
        // The report is requested for the whole selection, but `showStatement` receives only the
        // first wallet's id.
        void showStatement(
          transactionReportHelper.generateMultipleTransactionReports(selection),
          selection.wallets_ids[0] ?? "",
        );
      }}
    />
  );
}
