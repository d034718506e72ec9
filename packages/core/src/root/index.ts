export * from "./BaseRootService";
export * from "./CommonCoreService";
export type * from "./Root";
export * from "./RootProvider";
export * from "./useRoot";
