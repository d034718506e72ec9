export { CODE_LENGTH } from "./OtpInputState";
export { CARD, FORCED, MODAL, OPTIONAL, type OtpLayout, SWITCH_SCREEN } from "./otpLayout";
export { SubmitOtpScreen, type SubmitOtpScreenProps } from "./SubmitOtpScreen";
