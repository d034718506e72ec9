export { AdVisibilityStateService, type SpotState } from "./AdVisibilityState";
export { AppearanceAnalyticsServiceImpl } from "./AppearanceAnalytics";
export {
  APP_WINDOW_ACTIVE,
  APP_WINDOW_BACKGROUND,
  APP_WINDOW_BLUR,
  APP_WINDOW_FOCUS,
  APP_WINDOW_INACTIVE,
  type AppWindowEvents,
  AppWindowStateService,
  type AppWindowStatus,
} from "./AppWindowState";
export { BlockchainNetworksVisibilityStateService } from "./BlockchainNetworksVisibilityState";
export { type FlashMessage, FlashMessageImpl, type FlashMessageOptions } from "./FlashMessage";
export { LoadingIndicatorImpl, LoadingIndicatorStatus } from "./LoadingIndicator";
export { PushAdvertService } from "./PushAdvert";
export { RPCTimeoutErrorVisibilityImpl } from "./RPCTimeoutErrorVisibility";
export { SplashScreenStateImpl } from "./SplashScreenState";
export {
  type AdSuspensionQuery,
  AdSuspensionStateService,
  type AdTimeouts,
  type BlockchainNetworksSuspensionQuery,
  BlockchainNetworksSuspensionStateService,
} from "./SuspensionState";
export {
  DeviceScreenStateImpl,
  LayoutHelperStateImpl,
  LG_BREAKPOINT,
  MD_BREAKPOINT,
  type Size,
  SM_BREAKPOINT,
  type WindowDimensions,
  WindowDimensionsStateService,
  XL_BREAKPOINT,
  XS_BREAKPOINT,
} from "./WindowDimensionsState";
