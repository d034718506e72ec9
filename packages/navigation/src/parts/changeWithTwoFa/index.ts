export type { IsStillWanted } from "./ChangeWithTwoFaState";
export { TwoFaCardSetCode } from "./TwoFaCardSetCode";
export { useCanPassTwoFaWithBiometrics } from "./useCanPassTwoFaWithBiometrics";
export { useChangeWithTwoFa } from "./useChangeWithTwoFa";
export { useChangeWithTwoFaState } from "./useChangeWithTwoFaState";
export { useTwoFaConfirmedChange } from "./useTwoFaConfirmedChange";
