import { navigateToTab } from "core";
import type { PhoneScreenProps } from "../../../helpers";
import { ListHistoryFiltersContainer } from "./ListHistoryFiltersContainer";

export function ListHistoryFiltersBinding(screen: PhoneScreenProps<"ListHistoryFilters">) {
  return (
    <ListHistoryFiltersContainer
      screen={screen}
      navigateBackToHistory={(filter) => navigateToTab(screen.navigation, "ListHistory", filter)}
    />
  );
}
