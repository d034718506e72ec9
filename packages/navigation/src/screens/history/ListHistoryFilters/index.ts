export { ListHistoryFiltersBinding } from "./ListHistoryFiltersBinding";
