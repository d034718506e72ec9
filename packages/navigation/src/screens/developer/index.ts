export { DebugBinding } from "./Debug";
export { CustomEnvironmentBinding } from "./ListEnvironment";
export { ListLogsContainer, ListSignOutLogsContainer } from "./ListLogs";
export { EnvironmentFormScreen } from "./PromptEnvironmentForm";
