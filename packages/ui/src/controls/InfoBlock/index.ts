export * from "./InfoBlock";
