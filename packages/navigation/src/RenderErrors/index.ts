export * from "./RenderErrorsBoundary";
