/*
 * Wraps the result container in `withRouteParams` for use as a navigation screen.
 */
import { withRouteParams } from "../../../appNavigation";
import { NotifyAboutSuccessfulExchangeContainer } from "./NotifyAboutSuccessfulExchangeContainer";

export const NotifyAboutSuccessfulExchangeBinding = withRouteParams(NotifyAboutSuccessfulExchangeContainer);
