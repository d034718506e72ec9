export { ListSessionHistoryBinding } from "./ListSessionHistoryBinding";
export { SessionsHistoryList } from "./SessionsHistoryList";
export { useSessionHistoryBindingState } from "./useSessionHistoryBindingState";
