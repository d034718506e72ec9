export * from "./BaseSkeleton";
