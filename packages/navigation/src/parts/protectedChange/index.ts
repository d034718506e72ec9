export type { IsStillWanted } from "./AttemptsState";
export { AttemptsAcrossLayoutsProvider } from "./attemptsAcrossLayouts";
export { TwoFaCardSetCode } from "./TwoFaCardSetCode";
export { useAttempts } from "./useAttempts";
export { useCanPassTwoFaWithBiometrics } from "./useCanPassTwoFaWithBiometrics";
export { useConfirmedChange } from "./useConfirmedChange";
export { useConfirmedPayment } from "./useConfirmedPayment";
export { useProtectedChange } from "./useProtectedChange";
