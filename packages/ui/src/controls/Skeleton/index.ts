export { BaseSkeleton, SkeletonColor } from "./BaseSkeleton";
export { getBackgroundImageStyle } from "./getBackgroundImageStyle";
