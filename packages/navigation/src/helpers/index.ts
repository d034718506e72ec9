export * from "./protectedChange";
export * from "./screenProps";
export * from "./stackActions";
export * from "./useCanOpen";
export * from "./useIsLong";
export * from "./useLoadWhenReady";
export * from "./useRetryAfterTimeout";
