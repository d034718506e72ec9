export * from "./AuthStack";
