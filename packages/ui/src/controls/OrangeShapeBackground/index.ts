export * from "./OrangeShapeBackground";
