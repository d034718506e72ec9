export { NotifyAboutSuccessfulSendingBinding } from "./NotifyAboutSuccessfulSendingBinding";
