export { QrRedirectBinding, RedirectToSendBinding } from "./redirectBindings";
