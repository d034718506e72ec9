export * from "./DecimalInput";
export * from "./Input";
export { InputType } from "./keyboard";
export * from "./SearchHeader";
export * from "./VerificationCodeInput";
