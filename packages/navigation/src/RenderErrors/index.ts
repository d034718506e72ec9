export { RenderErrorsBoundary } from "./RenderErrorsBoundary";
