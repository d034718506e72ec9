export * from "./useSetTwoFaGenerateSecret";
