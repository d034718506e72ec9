export { NotifyAboutSuccessfulExchangeBinding } from "./NotifyAboutSuccessfulExchangeBinding";
