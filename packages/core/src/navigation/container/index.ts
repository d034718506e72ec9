export * from "./BaseNavigationImpl";
export * from "./containerBindings";
export * from "./JugglerNavigationContainer";
export * from "./LinkingOptionsProviderImpl";
export * from "./stackHelpers";
