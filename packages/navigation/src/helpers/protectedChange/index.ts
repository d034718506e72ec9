export { useCanPassTwoFaWithBiometrics } from "./useCanPassTwoFaWithBiometrics";
export { useConfirmedChange } from "./useConfirmedChange";
export { useProtectedChange } from "./useProtectedChange";
