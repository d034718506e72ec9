export { OrangeShapeBackground } from "./OrangeShapeBackground";
