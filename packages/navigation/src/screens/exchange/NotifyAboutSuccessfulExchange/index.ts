export { LargeNotifyAboutSuccessfulExchangeBinding } from "./LargeNotifyAboutSuccessfulExchangeBinding";
export { NotifyAboutSuccessfulExchangeBinding } from "./NotifyAboutSuccessfulExchangeBinding";
