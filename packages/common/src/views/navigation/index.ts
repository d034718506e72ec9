export { createSwitchNavigator } from "./createSwitchNavigator";
export { BaseNavigationContainerBindingImpl } from "./NavigationContainerBinding";
export { useNavigatePurgingDuplicates } from "./useNavigatePurgingDuplicates";
