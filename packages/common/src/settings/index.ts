export { AppLifecycle } from "./AppLifecycle";
export { BaseCoreService } from "./BaseCoreService";
export { ConfigurationState } from "./ConfigurationState";
export { DebugState } from "./DebugState";
export type * from "./environment";
export { type SignOutReason, SignOutReasonLog } from "./SignOutReasonLog";
export { StoredJson } from "./StoredJson";
