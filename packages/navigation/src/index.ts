export * from "./NavigationRoot";
export * from "./RenderErrors";
