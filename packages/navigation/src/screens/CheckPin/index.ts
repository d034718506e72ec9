export * from "./CheckPinBinding";
