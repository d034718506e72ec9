import { asScreen } from "../../../appNavigation";
import { NotifyAboutSuccessfulSendingContainer } from "./NotifyAboutSuccessfulSendingContainer";

export const NotifyAboutSuccessfulSendingBinding = asScreen(NotifyAboutSuccessfulSendingContainer);
