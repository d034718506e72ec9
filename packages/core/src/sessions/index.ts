export * from "./ActiveSessionStore";
export * from "./OnLogoutResetService";
export * from "./PlatformType";
export * from "./sessionFormatting";
