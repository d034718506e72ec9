import { useRoot } from "core";
import { useCallback, useEffect } from "react";
import type { PhoneScreenProps, WidePageProps } from "../../way";

type Navigation = (
  | PhoneScreenProps<"ShowTransaction" | "ListHistoryFilters">
  | WidePageProps<"ShowTransaction" | "ListHistoryFilters">
)["navigation"];

/** Gives what orders a statement for a screen and shows it there when it is ready. `id` says what it is about. */
export function useStatementOrder(navigation: Navigation) {
  const { transactionReportHelper } = useRoot();
  // What became of an order concerns the screen alone that made it.
  useEffect(() => () => transactionReportHelper.reset(), [transactionReportHelper]);
  return useCallback(
    async (order: Promise<boolean>, id: string) => {
      if ((await order) && navigation.isFocused()) {
        navigation.navigate("ShowTransactionReport", { id });
      }
    },
    [navigation],
  );
}
