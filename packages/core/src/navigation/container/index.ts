export { BaseNavigationImpl } from "./BaseNavigationImpl";
export { CommonAppViewportImpl } from "./CommonAppViewport";
export { CommonQrCodeScannerImpl } from "./CommonQrCodeScanner";
export {
  LargeNavigationContainerBindingImpl,
  SmallNavigationContainerBindingImpl,
} from "./containerBindings";
export { JugglerNavigationContainer } from "./JugglerNavigationContainer";
export { decodeLinkFromQuery, LinkingOptionsProviderImpl } from "./LinkingOptionsProviderImpl";
export { hasRouteInHistory, navigateToTab } from "./stackHelpers";
