/*
 * Shows the filters that the route's params describe, and turns each press into navigation. The
 * params are the only place where the selection is kept, so each prompt receives the whole filter
 * and not just the part it changes. The page also refreshes the wallets and currencies, which the
 * rows and the statement read from the stores.
 */
import { useRoot } from "core";
import { useCallback } from "react";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { useLoadWhenReady } from "../../../loading";
import { dropDefaultEndDate, getFilterFromParams, toStatementSelection } from "../historyFilter";
import { useShowStatementWhenReady } from "../useShowStatementWhenReady";
import { HistoryFilterScreen } from "./HistoryFilterScreen";

/** The filters of the history, in both layouts. */
export function ListHistoryFiltersBinding({ route }: ScreenProps<"ListHistoryFilters">) {
  const { currencyStore, time, transactionReportHelper, walletStore } = useRoot();
  const appNavigation = useAppNavigation();
  const filter = getFilterFromParams(route.params);
  const showStatement = useShowStatementWhenReady();
  // The two requests run side by side, and share the signal so that they can be cancelled
  // together. `useCallback` keeps the function the same between renders.
  useLoadWhenReady(
    useCallback(
      (signal) => {
        void walletStore.refreshWallets({ signal });
        void currencyStore.refreshCryptoCurrencies({ signal });
      },
      [walletStore, currencyStore],
    ),
  );
  return (
    <HistoryFilterScreen
      filter={filter}
      goToCurrencyList={() => appNavigation.open("PromptWalletToFilterHistory", filter)}
      goToOperationList={() => appNavigation.open("PromptTransactionKindToFilterHistory", filter)}
      goToDateSelection={() => appNavigation.open("PromptPeriodToFilterHistory", filter)}
      onAccept={() => appNavigation.open("ListHistory", dropDefaultEndDate(filter, time.now()))}
      onReset={() => appNavigation.open("ListHistory", getFilterFromParams())}
      onTransactionReport={() => {
        // The list is empty until the wallets have loaded. The statement button is enabled in that
        // state only if the filter names a wallet.
        const walletIds = (walletStore.getWallets() ?? []).map(({ id }) => id);
        const selection = toStatementSelection(filter, walletIds, time.now());
        void showStatement(
          transactionReportHelper.generateMultipleTransactionReports(selection),
          selection.wallets_ids[0],
        );
      }}
    />
  );
}
