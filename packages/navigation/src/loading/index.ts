export { lazyScreens, preloadScreens } from "./lazyScreens";
export { useLoadWhenReady } from "./useLoadWhenReady";
export { useLoadWithRetry, useRetryAfterTimeout, useRetryWithWalletRefresh } from "./useRetryAfterTimeout";
export { useRetryUntilLoaded } from "./useRetryUntilLoaded";
