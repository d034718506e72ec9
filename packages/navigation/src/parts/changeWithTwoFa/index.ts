export type { IsStillWanted } from "./ChangeWithTwoFaState";
export { TwoFaCardSetCode } from "./TwoFaCardSetCode";
export { useChangeWithTwoFa } from "./useChangeWithTwoFa";
export { useChangeWithTwoFaState } from "./useChangeWithTwoFaState";
export { useTwoFaConfirmedChange } from "./useTwoFaConfirmedChange";
