export * from "./composites";
export * from "./controls";
export * from "./helpers";
export * from "./structure";
export * from "./theme";
