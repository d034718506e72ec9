export { ShowGeneratedSecretBinding } from "./ShowGeneratedSecretBinding";
export { TwoFaSecretScreen } from "./TwoFaSecretScreen";
