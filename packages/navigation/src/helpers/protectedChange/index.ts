export * from "./useCanPassTwoFaWithBiometrics";
export * from "./useProtectedChange";
