export { AttemptsAcrossLayoutsProvider } from "./AttemptsAcrossLayoutsProvider";
export type { IsStillWanted } from "./AttemptsState";
export { TwoFaCardSetCode } from "./TwoFaCardSetCode";
export { useAttempts } from "./useAttempts";
export { useCanPassTwoFaWithBiometrics } from "./useCanPassTwoFaWithBiometrics";
export { useProtectedChange } from "./useProtectedChange";
export { useTwoFaConfirmedChange } from "./useTwoFaConfirmedChange";
export { useTwoFaConfirmedPayment } from "./useTwoFaConfirmedPayment";
