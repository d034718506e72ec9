export * from "./MobileRootService";
export * from "./MobileRootServiceFactory";
