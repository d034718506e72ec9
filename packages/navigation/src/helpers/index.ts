export { area, loadAreas } from "./area";
export * from "./protectedChange";
export { type RouteText, withAppName, writeRouteText } from "./routeText";
export type { PhoneParams, PhoneScreenProps, PhoneTabProps, WidePageProps } from "./screenProps";
export { closeScreen, createTabState, goToSmallHomeStackTab, useStackNavigateBack } from "./stackActions";
export { useCanOpen } from "./useCanOpen";
export { useIsLong } from "./useIsLong";
export { useLoadWhenReady } from "./useLoadWhenReady";
export { useRetryAfterTimeout } from "./useRetryAfterTimeout";
