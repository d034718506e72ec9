export * from "./PhoneFrame";
export * from "./renderWithRoot";
