export * from "./account";
export * from "./auth";
export * from "./config";
export * from "./connection";
export * from "./navigation";
export * from "./platform";
export * from "./root";
