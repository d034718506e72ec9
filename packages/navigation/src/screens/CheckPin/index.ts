export { CheckPinBinding } from "./CheckPinBinding";
