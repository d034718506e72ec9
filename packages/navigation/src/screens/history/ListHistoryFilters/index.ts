export { LargeListHistoryFiltersBinding } from "./LargeListHistoryFiltersBinding";
export { ListHistoryFiltersBinding } from "./ListHistoryFiltersBinding";
