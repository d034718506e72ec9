export { area, loadAreas } from "./area";
export { useLoadUntilThere } from "./useLoadUntilThere";
export { useLoadWhenReady } from "./useLoadWhenReady";
export { useLoadWithRetry, useRetryAfterTimeout, useRetryWithWallets } from "./useRetryAfterTimeout";
