import type { PhoneScreenProps, WidePageProps } from "../../../way";
import { useWay } from "../../../way";
import { ListHistoryFiltersContainer } from "./ListHistoryFiltersContainer";

export function ListHistoryFiltersBinding(
  screen: PhoneScreenProps<"ListHistoryFilters"> | WidePageProps<"ListHistoryFilters">,
) {
  const way = useWay();
  return (
    <ListHistoryFiltersContainer
      screen={screen}
      navigateBackToHistory={(filter) => way.open("ListHistory", filter)}
    />
  );
}
