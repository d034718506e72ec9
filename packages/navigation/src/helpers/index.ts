export * from "./protectedChange";
export * from "./screenProps";
export * from "./stackActions";
export * from "./useCanOpen";
export * from "./useLoadWhenReady";
export * from "./useRetryAfterTimeout";
