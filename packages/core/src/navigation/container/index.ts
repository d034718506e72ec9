export { BaseNavigationImpl } from "./BaseNavigationImpl";
export { CommonAppViewportImpl } from "./CommonAppViewport";
export { CommonQrCodeScannerImpl } from "./CommonQrCodeScanner";
export { JugglerNavigationContainer } from "./JugglerNavigationContainer";
export { decodeLinkFromQuery, LinkingOptionsProviderImpl } from "./LinkingOptionsProviderImpl";
export {
  LargeNavigationContainerBindingImpl,
  SmallNavigationContainerBindingImpl,
} from "./navigationContainerBindings";
export { hasRouteInHistory, navigateToTab } from "./stackHelpers";
