export { GALLERY_FOLDER } from "./buildApp";
export { drag } from "./drag";
export { flow, inEachLayout, inEachLook } from "./flow";
