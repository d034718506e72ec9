export { LargeNotifyAboutSuccessfulSendingBinding } from "./LargeNotifyAboutSuccessfulSendingBinding";
export { NotifyAboutSuccessfulSendingBinding } from "./NotifyAboutSuccessfulSendingBinding";
