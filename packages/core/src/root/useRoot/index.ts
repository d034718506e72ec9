export * from "./useRoot";
export * from "./useStrings";
