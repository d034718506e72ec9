import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useMemo } from "react";
import { useLoadWhenReady, useRetryAfterTimeout } from "../../../loading";
import { useCopy } from "../../../parts";
import { goBackOrTo, type PhoneScreenProps, useRedirectToNotFound, type WidePageProps } from "../../../way";
import { useStatementOrder } from "../useStatementOrder";
import { HistoryDetailsScreen } from "./HistoryDetailsScreen";
import { TransactionDetailsState } from "./TransactionDetailsState";

/** A transaction in either layout. */
export const ShowTransactionBinding = observer(function ShowTransactionBinding({
  navigation,
  route: {
    params: { id },
  },
}: PhoneScreenProps<"ShowTransaction"> | WidePageProps<"ShowTransaction">) {
  const root = useRoot();
  const state = useMemo(() => new TransactionDetailsState(root, id), [root, id]);
  useEffect(() => state.subscribe(), [state]);
  useLoadWhenReady(useCallback((signal) => void state.load(signal), [state]));
  useRetryAfterTimeout(state, state.load);
  useRedirectToNotFound(state.isMissing);
  const showStatement = useStatementOrder(navigation);
  return (
    <HistoryDetailsScreen
      transaction={state.details}
      onCopy={useCopy()}
      onBack={() => goBackOrTo("ListHistory", navigation)}
      onTransactionReport={() =>
        void showStatement(
          root.transactionReportHelper.generateSingleTransactionReport({ transactionId: id }),
          id,
        )
      }
    />
  );
});
