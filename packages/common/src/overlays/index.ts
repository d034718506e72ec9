export { AdVisibilityStateService, type SpotState } from "./AdVisibilityState";
export { BlockchainNetworksVisibilityStateService } from "./BlockchainNetworksVisibilityState";
export { type FlashMessage, FlashMessageImpl, type FlashMessageOptions } from "./FlashMessage";
export { LoadingIndicatorImpl, LoadingIndicatorStatus } from "./LoadingIndicator";
export {
  type AdSuspensionQuery,
  AdSuspensionStateService,
  type AdTimeouts,
  type BlockchainNetworksSuspensionQuery,
  BlockchainNetworksSuspensionStateService,
} from "./OverlaySuspensionState";
export { PushAdvertService } from "./PushAdvert";
export { RPCTimeoutErrorVisibilityImpl } from "./RPCTimeoutErrorVisibility";
export { SplashScreenStateImpl } from "./SplashScreenState";
