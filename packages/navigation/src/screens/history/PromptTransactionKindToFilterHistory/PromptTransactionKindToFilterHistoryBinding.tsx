import { TransactionFilterKind } from "core";
import { type PhoneScreenProps, useWay, type WidePageProps } from "../../../way";
import { pickFilter } from "../historyFilter";
import { HistoryFilterKindScreen } from "./HistoryFilterKindScreen";

/** Narrows the history to one kind of transactions, in either layout. */
export function PromptTransactionKindToFilterHistoryBinding({
  route,
}:
  | PhoneScreenProps<"PromptTransactionKindToFilterHistory">
  | WidePageProps<"PromptTransactionKindToFilterHistory">) {
  const way = useWay();
  return (
    <HistoryFilterKindScreen
      onSelect={(kind) =>
        way.backWith("ListHistoryFilters", {
          ...pickFilter(route.params),
          transactionFilterKind: kind === TransactionFilterKind.All ? undefined : kind,
        })
      }
      onBack={way.back}
    />
  );
}
