export * from "./TokenExpiredErrorBinding";
