export * from "./AppLifecycle";
export * from "./BaseCoreService";
export * from "./ConfigurationState";
export * from "./DebugState";
export type * from "./environment";
export * from "./SignOutReasonLog";
export * from "./StoredJson";
