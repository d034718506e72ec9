export { AccountVerificationBindingState } from "./AccountVerificationBindingState";
export { useAccountVerificationBindingState } from "./useAccountVerificationBindingState";
