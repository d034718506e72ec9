export { GALLERY_FOLDER } from "./buildApp";
export type { Device, Layout, Look } from "./Device";
export { boxAtRest, drag, swipe } from "./drag";
export { findPhoneFont } from "./findPhoneFont";
export { flow, inEachLayout, inEachLook } from "./flow";
export { followLink } from "./followLink";
export { readQrCode } from "./readQrCode";
export type { User } from "./User";
export { waitForCall } from "./waitForCall";
