/*
 * Connects the list of kinds to the navigation and returns the choice to the filter page.
 */
import { TransactionFilterKind } from "core";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { getFilterFromParams } from "../historyFilter";
import { HistoryFilterKindScreen } from "./HistoryFilterKindScreen";

/** Lets the user limit the history to one kind of transaction, in both layouts. */
export function PromptTransactionKindToFilterHistoryBinding({
  route,
}: ScreenProps<"PromptTransactionKindToFilterHistory">) {
  const appNavigation = useAppNavigation();
  // The chosen kind comes after the spread, so it replaces the earlier one while the other filters
  // stay. All is passed as undefined, which means no limit by kind.
  return (
    <HistoryFilterKindScreen
      onSelect={(kind) =>
        appNavigation.backWith("ListHistoryFilters", {
          ...getFilterFromParams(route.params),
          transactionFilterKind: kind === TransactionFilterKind.All ? undefined : kind,
        })
      }
      onBack={appNavigation.back}
    />
  );
}
