export { GALLERY_FOLDER } from "./buildApp";
export { drag } from "./drag";
export { findPhoneFont } from "./findPhoneFont";
export { flow, inEachLayout, inEachLook } from "./flow";
