export { TwoFaShowSecretQrBinding } from "./TwoFaShowSecretQrBinding";
