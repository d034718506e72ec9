export * from "./drawOnRoot";
export * from "./PhoneFrame";
