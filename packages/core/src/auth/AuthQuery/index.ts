export * from "./AuthQueryImpl";
