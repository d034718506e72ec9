export * from "./colored";
export * from "./sized";
export * from "./useStyles";
export * from "./variance";
export * from "./withUniqueGradientIds";
