export * from "./routeModel";
