export { BaseSkeleton, SkeletonColor } from "./BaseSkeleton";
export { toBackgroundImage } from "./toBackgroundImage";
