export { BaseNavigationImpl } from "./BaseNavigationImpl";
export { CommonAppViewportImpl } from "./CommonAppViewport";
export { CommonQrCodeScannerImpl } from "./CommonQrCodeScanner";
export {
  LargeNavigationContainerBindingImpl,
  SmallNavigationContainerBindingImpl,
} from "./containerBindings";
export { JugglerNavigationContainer } from "./JugglerNavigationContainer";
export { LinkingOptionsProviderImpl, unpackPath } from "./LinkingOptionsProviderImpl";
export { hasRouteInHistory, navigateToTab } from "./stackHelpers";
