export { lazyScreens, preloadScreens } from "./lazyScreens";
export { useLoadWhenReady } from "./useLoadWhenReady";
export {
  useLoadWithRetryPrompt,
  useRetryAfterTimeout,
  useRetryWithWalletRefresh,
} from "./useRetryAfterTimeout";
export { useRetryUntilLoaded } from "./useRetryUntilLoaded";
