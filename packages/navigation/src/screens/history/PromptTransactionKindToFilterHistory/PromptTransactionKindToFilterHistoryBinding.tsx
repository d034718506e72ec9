import { TransactionFilterKind } from "core";
import { goBackOrTo, type PhoneScreenProps, useStackNavigateBack, type WidePageProps } from "../../../way";
import { pickFilter } from "../historyFilter";
import { HistoryFilterKindScreen } from "./HistoryFilterKindScreen";

/** Narrows the history to one kind of transactions, in either layout. */
export function PromptTransactionKindToFilterHistoryBinding({
  navigation,
  route,
}:
  | PhoneScreenProps<"PromptTransactionKindToFilterHistory">
  | WidePageProps<"PromptTransactionKindToFilterHistory">) {
  const navigateBack = useStackNavigateBack(navigation);
  return (
    <HistoryFilterKindScreen
      onSelect={(kind) =>
        navigateBack("ListHistoryFilters", {
          ...pickFilter(route.params),
          transactionFilterKind: kind === TransactionFilterKind.All ? undefined : kind,
        })
      }
      onBack={() => goBackOrTo("ListHistoryFilters", navigation)}
    />
  );
}
