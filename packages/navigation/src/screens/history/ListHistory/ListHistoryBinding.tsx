import { useCallback } from "react";
import type { PhoneTabProps, WidePageProps } from "../../../way";
import type { HistoryFilter } from "../historyFilter";
import { ListHistoryContainer } from "./ListHistoryContainer";

/** The history in either layout. */
export function ListHistoryBinding({
  navigation,
  route,
}: PhoneTabProps<"ListHistory"> | WidePageProps<"ListHistory">) {
  return (
    <ListHistoryContainer
      params={route.params}
      listHistoryFilters={(filter: HistoryFilter) => navigation.navigate("ListHistoryFilters", filter)}
      showTransaction={useCallback(({ id }) => navigation.navigate("ShowTransaction", { id }), [navigation])}
    />
  );
}
