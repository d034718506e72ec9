export { ListActiveSessionsBinding } from "./ListActiveSessionsBinding";
export { useActiveSessionsBindingState } from "./useActiveSessionsBindingState";
