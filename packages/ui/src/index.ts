export * from "./controls";
export * from "./theme";
