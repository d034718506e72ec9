export * from "./AccountStore";
