export { LiveRegion, LiveText } from "./LiveRegion";
export { useAnnouncement } from "./useAnnouncement";
