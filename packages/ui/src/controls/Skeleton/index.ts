export * from "./BaseSkeleton";
export * from "./toBackgroundImage";
