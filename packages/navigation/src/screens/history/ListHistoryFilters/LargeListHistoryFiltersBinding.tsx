/*
 * Opens the filters as a wide page, and returns to the history page below it with the new filter
 * as its params.
 */
import type { WidePageProps } from "../../../helpers";
import { ListHistoryFiltersContainer } from "./ListHistoryFiltersContainer";

export function LargeListHistoryFiltersBinding(screen: WidePageProps<"ListHistoryFilters">) {
  return (
    <ListHistoryFiltersContainer
      screen={screen}
      navigateBackToHistory={(filter) => screen.navigation.navigate("ListHistory", filter, { pop: true })}
    />
  );
}
