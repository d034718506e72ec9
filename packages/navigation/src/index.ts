export { NavigationRoot } from "./NavigationRoot";
export * from "./RenderErrors";
