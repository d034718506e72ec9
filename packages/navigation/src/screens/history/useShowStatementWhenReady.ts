import { useRoot } from "core";
import { useCallback, useEffect } from "react";
import { useAppNavigation } from "../../appNavigation";

/**
 * Returns a function that waits for a requested statement and then shows it. Pass it the ID of the transaction, or of
 * the first wallet in the statement. If the ID is `undefined`, the statement is empty and isn't shown.
 */
export function useShowStatementWhenReady() {
  const { transactionReportHelper } = useRoot();
  const appNavigation = useAppNavigation();
  // Discard the request when the screen closes. Otherwise, its error would appear on the next screen that offers a
  // statement.
  useEffect(() => () => transactionReportHelper.reset(), [transactionReportHelper]);
  return useCallback(
    async (order: Promise<boolean>, id: string | undefined) => {
      if ((await order) && id !== undefined) {
        appNavigation.open("ShowTransactionReport", { id });
      }
    },
    [appNavigation],
  );
}
