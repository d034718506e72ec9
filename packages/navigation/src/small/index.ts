export * from "./SmallNavigationRoot";
