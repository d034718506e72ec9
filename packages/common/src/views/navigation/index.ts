export * from "./createSwitchNavigator";
export * from "./NavigationContainerBinding";
export * from "./useNavigatePurgingDuplicates";
