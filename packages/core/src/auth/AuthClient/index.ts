export * from "./announcements";
export * from "./LocalAuthClientService";
