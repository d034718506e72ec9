export { EmptyHistoryList } from "./EmptyHistoryList";
export { HistoryFrame } from "./HistoryFrame";
