export { BaseNavigationImpl } from "./BaseNavigationImpl";
export {
  LargeNavigationContainerBindingImpl,
  SmallNavigationContainerBindingImpl,
} from "./containerBindings";
export { JugglerNavigationContainer } from "./JugglerNavigationContainer";
export { LinkingOptionsProviderImpl, unpackPath } from "./LinkingOptionsProviderImpl";
export { hasRouteInHistory, navigateToTab } from "./stackHelpers";
