export { area, loadAreas } from "./area";
export { useLoadUntilThere } from "./useLoadUntilThere";
export { useLoadWhenReady } from "./useLoadWhenReady";
export { useRetryAfterTimeout, useRetryWithWallets } from "./useRetryAfterTimeout";
