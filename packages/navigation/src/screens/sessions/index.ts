export * from "./ipLists";
export { ListActiveSessionsBinding } from "./ListActiveSessions";
export { ListSessionHistoryBinding } from "./ListSessionHistory";
export { PromptToRemoveSessionBottomSheetBinding } from "./PromptSessionDeletion";
