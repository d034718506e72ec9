export { TwoFaRequiredBinding } from "./TwoFaRequiredBinding";
