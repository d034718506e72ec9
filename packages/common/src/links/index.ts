export * from "./AuthStackNavigation";
export * from "./cryptoUri";
export * from "./InstallReferrerIdentification";
export * from "./NavigationContainerState";
export * from "./Path";
export * from "./prefixes";
