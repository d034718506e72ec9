export * from "./AdRepositoryState";
export * from "./AdSuspensionQuery";
export * from "./AdSuspensionRepository";
export * from "./AdvertHelper";
export * from "./pickSize";
export * from "./routesWithoutAds";
export * from "./spots";
