export { CODE_LENGTH } from "./OneTimeCodeState";
export * from "./otpLayout";
export * from "./SubmitOtpScreen";
