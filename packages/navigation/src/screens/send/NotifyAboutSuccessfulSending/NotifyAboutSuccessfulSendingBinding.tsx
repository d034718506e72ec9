/*
 * Adapts the container, whose props are the route's parameters, to a screen.
 */
import { withRouteParams } from "../../../appNavigation";
import { NotifyAboutSuccessfulSendingContainer } from "./NotifyAboutSuccessfulSendingContainer";

export const NotifyAboutSuccessfulSendingBinding = withRouteParams(NotifyAboutSuccessfulSendingContainer);
