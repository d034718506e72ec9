export * from "./AuthNavigationRoot";
