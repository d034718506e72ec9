import { asScreen } from "../../../appNavigation";
import { NotifyAboutSuccessfulExchangeContainer } from "./NotifyAboutSuccessfulExchangeContainer";

export const NotifyAboutSuccessfulExchangeBinding = asScreen(NotifyAboutSuccessfulExchangeContainer);
