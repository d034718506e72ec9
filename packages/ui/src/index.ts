export * from "./controls";
export * from "./helpers";
export * from "./theme";
export * from "./composites";
export * from "./structure";
