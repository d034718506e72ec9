export {
  LargeQrRedirectBinding,
  LargeRedirectToSendBinding,
  QrRedirectBinding,
  RedirectToSendBinding,
} from "./bindings";
