export { ActiveSessionStoreImpl } from "./ActiveSessionStore";
export { OnLogoutResetServiceImpl } from "./OnLogoutResetService";
export { osToPlatformType, PlatformType } from "./PlatformType";
export { fromSession, getSessionTitle, type SessionListItem } from "./sessionFormatting";
