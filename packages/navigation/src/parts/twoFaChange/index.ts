export { TwoFaCardSetCode } from "./TwoFaCardSetCode";
export type { IsStillWanted } from "./TwoFaChangeState";
export { TwoFaChangeStateProvider } from "./TwoFaChangeStateProvider";
export { useCanPassTwoFaWithBiometrics } from "./useCanPassTwoFaWithBiometrics";
export { useTwoFaChange } from "./useTwoFaChange";
export { useTwoFaChangeState } from "./useTwoFaChangeState";
export { useTwoFaConfirmedChange } from "./useTwoFaConfirmedChange";
export { useTwoFaConfirmedPayment } from "./useTwoFaConfirmedPayment";
