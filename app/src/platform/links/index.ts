export { DynamicLinksLocationSourceService } from "./DynamicLinksLocationSource";
export { MobileExternalLocationImpl } from "./MobileExternalLocation";
export { MobileInternalLocationService } from "./MobileInternalLocation";
export { MobileLocationQueryImpl } from "./MobileLocationQuery";
