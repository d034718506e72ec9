export { LiveRegion, LiveText } from "./LiveRegion";
