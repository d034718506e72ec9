export { lazyScreens, preloadScreens } from "./lazyScreens";
export { useLoadWhenReady } from "./useLoadWhenReady";
export {
  useLoadWithRetryPrompt,
  useRetryPrompt,
  useRetryWithWalletRefresh,
} from "./useRetryPrompt";
export { useRetryUntilLoaded } from "./useRetryUntilLoaded";
