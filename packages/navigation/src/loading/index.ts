export { area, loadAreas } from "./area";
export { useLoadWhenReady } from "./useLoadWhenReady";
export { useLoadWithRetry, useRetryAfterTimeout, useRetryWithWallets } from "./useRetryAfterTimeout";
export { useRetryUntilLoaded } from "./useRetryUntilLoaded";
