export * from "./FallBackBinding";
