export { ListLogsContainer } from "./ListLogsContainer";
export { ListSignOutLogsContainer } from "./ListSignOutLogsContainer";
