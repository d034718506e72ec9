import { useRoot } from "core";
import { useCallback, useEffect } from "react";
import { useAppNavigation } from "../../appNavigation";

/** Gives what orders a statement for a screen and shows it there when it is ready. `id` says what it is about. */
export function useShowStatementWhenReady() {
  const { transactionReportHelper } = useRoot();
  const way = useAppNavigation();
  // What became of an order concerns the screen alone that made it.
  useEffect(() => () => transactionReportHelper.reset(), [transactionReportHelper]);
  return useCallback(
    async (order: Promise<boolean>, id: string) => {
      if (await order) {
        way.open("ShowTransactionReport", { id });
      }
    },
    [way],
  );
}
