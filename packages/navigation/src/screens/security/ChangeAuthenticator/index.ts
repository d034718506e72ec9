export { ChangeAuthenticatorModalBinding } from "./ChangeAuthenticatorModalBinding";
