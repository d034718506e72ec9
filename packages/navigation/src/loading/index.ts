export { area, preloadScreens } from "./lazyScreens";
export { useLoadWhenReady } from "./useLoadWhenReady";
export { useLoadWithRetry, useRetryAfterTimeout, useRetryWithWallets } from "./useRetryAfterTimeout";
export { useRetryUntilLoaded } from "./useRetryUntilLoaded";
