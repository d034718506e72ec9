export { BaseRootService } from "./BaseRootService";
export { CommonCoreService } from "./CommonCoreService";
export type * from "./Root";
export { RootProvider, type RootServiceFactory } from "./RootProvider";
export * from "./useRoot";
