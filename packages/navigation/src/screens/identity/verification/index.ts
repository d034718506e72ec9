export { AccountVerificationBindingState } from "./AccountVerificationBindingState";
export { useAccountVerificationBindingState } from "./useAccountVerificationBindingState";
export { VerificationSteps } from "./VerificationSteps";
