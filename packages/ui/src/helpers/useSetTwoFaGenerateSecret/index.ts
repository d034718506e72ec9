export { useSetTwoFaGenerateSecret } from "./useSetTwoFaGenerateSecret";
