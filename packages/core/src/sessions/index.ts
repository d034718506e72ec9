export { ActiveSessionStoreImpl } from "./ActiveSessionStore";
export { osToPlatformType, PlatformType } from "./PlatformType";
export { fromSession, getSessionTitle, type SessionListItem } from "./sessionFormatting";
