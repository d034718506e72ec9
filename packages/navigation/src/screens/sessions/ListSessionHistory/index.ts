export { ListSessionHistoryBinding } from "./ListSessionHistoryBinding";
export type { SessionHistoryBindingState } from "./SessionHistoryBindingState";
export { SessionsHistoryList } from "./SessionsHistoryList";
export { useSessionHistoryBindingState } from "./useSessionHistoryBindingState";
