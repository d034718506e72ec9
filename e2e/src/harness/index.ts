export { GALLERY_FOLDER } from "./buildApp";
export type { Look } from "./Device";
export { drag, swipe } from "./drag";
export { findPhoneFont } from "./findPhoneFont";
export { flow, inEachLayout, inEachLook } from "./flow";
export { readQrCode } from "./readQrCode";
export type { User } from "./User";
