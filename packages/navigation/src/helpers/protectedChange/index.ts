export { TwoFaCardSetCode } from "./TwoFaCardSetCode";
export { TurnedAttemptsProvider } from "./turnedAttempts";
export { useCanPassTwoFaWithBiometrics } from "./useCanPassTwoFaWithBiometrics";
export { useConfirmedChange } from "./useConfirmedChange";
export { OpenedByLink, useIsOpenedByLink } from "./useIsOpenedByLink";
export { useProtectedChange } from "./useProtectedChange";
