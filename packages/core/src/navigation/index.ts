export * from "./container";
export * from "./postBrowserReturn";
export * from "./routeModel";
