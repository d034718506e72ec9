export { AdRepositoryStateService, type BySpotById, translateAdsToTimeouts } from "./AdRepositoryState";
export { AdSuspensionQueryImpl, type ClosedAdverts } from "./AdSuspensionQuery";
export { AdSuspensionRepositoryImpl } from "./AdSuspensionRepository";
export { AdvertHelperImpl, type LocalizedAdvert } from "./AdvertHelper";
export { pickSize } from "./pickSize";
export { CompactAdvertSpot } from "./spots";
