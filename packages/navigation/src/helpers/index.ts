export * from "./protectedChange";
export type { PhoneParams, PhoneScreenProps, PhoneTabProps } from "./screenProps";
export { closeScreen, createTabState, goToSmallHomeStackTab, useStackNavigateBack } from "./stackActions";
export { useCanOpen } from "./useCanOpen";
export { useIsLong } from "./useIsLong";
export { useLoadWhenReady } from "./useLoadWhenReady";
export { useRetryAfterTimeout } from "./useRetryAfterTimeout";
