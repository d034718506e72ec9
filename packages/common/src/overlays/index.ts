export * from "./AppWindowState";
export * from "./FlashMessage";
export * from "./LoadingIndicator";
export * from "./RPCTimeoutErrorVisibility";
export * from "./SplashScreenState";
export * from "./WindowDimensionsState";
