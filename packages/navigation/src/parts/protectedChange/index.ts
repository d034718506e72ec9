export { ChangeAttemptsProvider } from "./ChangeAttemptsProvider";
export type { IsStillWanted } from "./ChangeAttemptsState";
export { TwoFaCardSetCode } from "./TwoFaCardSetCode";
export { useCanPassTwoFaWithBiometrics } from "./useCanPassTwoFaWithBiometrics";
export { useChangeAttempts } from "./useChangeAttempts";
export { useProtectedChange } from "./useProtectedChange";
export { useTwoFaConfirmedChange } from "./useTwoFaConfirmedChange";
export { useTwoFaConfirmedPayment } from "./useTwoFaConfirmedPayment";
