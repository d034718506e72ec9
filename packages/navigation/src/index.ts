export { NavigationRoot } from "./NavigationRoot";
export { UpdateAppChecker } from "./overlays/UpdateApp";
export * from "./RenderErrors";
