export { LiveRegion, LiveRegionText } from "./LiveRegion";
export { useAnnouncement } from "./useAnnouncement";
