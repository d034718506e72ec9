export * from "./BackButton";
export * from "./constants";
export * from "./createNavigationBar";
export * from "./NavigationBar";
