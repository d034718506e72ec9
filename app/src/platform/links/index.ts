export * from "./MobileExternalLocation";
export * from "./MobileInternalLocation";
export * from "./MobileLocationQuery";
