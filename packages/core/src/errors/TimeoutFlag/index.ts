export * from "./TimeoutFlag";
