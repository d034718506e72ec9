export * from "./MobileExternalLocation";
export * from "./MobileInternalLocation";
