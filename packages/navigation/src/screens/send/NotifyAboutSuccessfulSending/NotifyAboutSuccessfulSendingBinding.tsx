import { asScreen } from "../../../way";
import { NotifyAboutSuccessfulSendingContainer } from "./NotifyAboutSuccessfulSendingContainer";

export const NotifyAboutSuccessfulSendingBinding = asScreen(NotifyAboutSuccessfulSendingContainer);
