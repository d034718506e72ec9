export * from "./useCanPassTwoFaWithBiometrics";
export * from "./useConfirmedChange";
export * from "./useProtectedChange";
