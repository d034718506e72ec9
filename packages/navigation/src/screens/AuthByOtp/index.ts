export { AuthByOtpBinding } from "./AuthByOtpBinding";
