export { LiveRegion, LiveRegionText } from "./LiveRegion";
export { useAnnounceOnMount } from "./useAnnounceOnMount";
