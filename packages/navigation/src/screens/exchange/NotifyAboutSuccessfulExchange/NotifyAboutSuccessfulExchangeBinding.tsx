import { asScreen } from "../../../way";
import { NotifyAboutSuccessfulExchangeContainer } from "./NotifyAboutSuccessfulExchangeContainer";

export const NotifyAboutSuccessfulExchangeBinding = asScreen(NotifyAboutSuccessfulExchangeContainer);
