export * from "./container";
export * from "./postBrowserReturn";
export * from "./routeModel";
export { useKeyboardDismiss } from "./useKeyboardDismiss";
