export { createSwitchNavigator, type SwitchLayoutProps } from "./createSwitchNavigator";
export { BaseNavigationContainerBindingImpl } from "./NavigationContainerBinding";
export { useNavigatePurgingDuplicates } from "./useNavigatePurgingDuplicates";
