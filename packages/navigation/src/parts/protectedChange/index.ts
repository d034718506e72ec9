export type { IsWanted } from "./AttemptsState";
export { TwoFaCardSetCode } from "./TwoFaCardSetCode";
export { TurnedAttemptsProvider } from "./turnedAttempts";
export { useAttempts } from "./useAttempts";
export { useCanPassTwoFaWithBiometrics } from "./useCanPassTwoFaWithBiometrics";
export { useConfirmedChange } from "./useConfirmedChange";
export { useConfirmedPayment } from "./useConfirmedPayment";
export { useProtectedChange } from "./useProtectedChange";
