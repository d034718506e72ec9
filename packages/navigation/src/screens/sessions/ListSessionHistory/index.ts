export { ListSessionHistoryBinding } from "./ListSessionHistoryBinding";
export { SessionsHistoryList } from "./SessionsHistoryList";
export { useSessionHistory, useSessionHistoryBindingState } from "./useSessionHistoryBindingState";
