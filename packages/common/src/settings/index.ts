export { AppLifecycle } from "./AppLifecycle";
export { BaseCoreService } from "./BaseCoreService";
export { ConfigurationState } from "./ConfigurationState";
export { configureDatesAndNumbers } from "./configureDatesAndNumbers";
export { DebugSettings } from "./DebugSettings";
export { type Environment, type EnvironmentValues, getBuildSettings, SITE_URL } from "./environment";
export { type SignOutReason, SignOutReasonLog } from "./SignOutReasonLog";
