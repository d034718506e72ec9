export * from "./AuthNavigationHelperImpl";
export * from "./authRoute";
