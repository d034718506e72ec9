export { ListHistoryBinding } from "./ListHistoryBinding";
