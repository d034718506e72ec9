export * from "./container";
export * from "./routeModel";
