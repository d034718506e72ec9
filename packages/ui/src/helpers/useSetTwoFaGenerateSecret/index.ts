export { getAuthenticatorStoreLinks } from "./authenticatorStoreLinks";
export { useSetTwoFaGenerateSecret } from "./useSetTwoFaGenerateSecret";
