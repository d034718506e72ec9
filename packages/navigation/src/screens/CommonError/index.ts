export * from "./CommonErrorBinding";
