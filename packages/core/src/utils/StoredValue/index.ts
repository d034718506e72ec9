export * from "./StoredValue";
