export * from "./CreatePinBinding";
