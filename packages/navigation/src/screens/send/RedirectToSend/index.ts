export { QrRedirectBinding, RedirectToSendBinding } from "./bindings";
