export { GALLERY_FOLDER } from "./buildApp";
export { drag } from "./drag";
export { flow, inEachLook } from "./flow";
