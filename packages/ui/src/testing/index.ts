export * from "./drawOnRoot";
