/*
 * Connects the details page to its data and to navigation. It creates a `TransactionDetailsState`
 * for the id in the route, subscribes it to server events, and lets hooks handle loading, retries
 * and the redirect if the transaction is missing.
 */
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useEffect, useMemo } from "react";
import { type ScreenProps, useAppNavigation, useRedirectToNotFound } from "../../../appNavigation";
import { useLoadWithRetryPrompt } from "../../../loading";
import { useCopyToClipboard } from "../../../parts";
import { useShowStatementWhenReady } from "../useShowStatementWhenReady";
import { HistoryDetailsScreen } from "./HistoryDetailsScreen";
import { TransactionDetailsState } from "./TransactionDetailsState";

/** The details of a transaction, in both layouts. */
export const ShowTransactionBinding = observer(function ShowTransactionBinding({
  route: {
    params: { id },
  },
}: ScreenProps<"ShowTransaction">) {
  const root = useRoot();
  const appNavigation = useAppNavigation();
  // A new id needs a new state, or else the page would go on showing the previous transaction.
  const state = useMemo(() => new TransactionDetailsState(root, id), [root, id]);
  // Returns the disposer to React, which calls it when the state changes or the page closes.
  useEffect(() => state.subscribe(), [state]);
  // `load` is an arrow function, so it keeps its `this` when passed on like this.
  useLoadWithRetryPrompt(state.loadFailureFlag, state.load);
  useRedirectToNotFound(state.isMissing);
  const showStatement = useShowStatementWhenReady();
  return (
    <HistoryDetailsScreen
      transaction={state.details}
      onCopy={useCopyToClipboard()}
      onBack={appNavigation.back}
      onTransactionReport={() =>
        void showStatement(
          root.transactionReportHelper.generateSingleTransactionReport({ transactionId: id }),
          id,
        )
      }
    />
  );
});
