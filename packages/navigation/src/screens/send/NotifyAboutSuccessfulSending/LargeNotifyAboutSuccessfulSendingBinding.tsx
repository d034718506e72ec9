/*
 * Renders the result container for the wide page, with the route's params under `params` and the
 * props that `getWideResultWays` derives from the screen.
 */
import { getWideResultWays, type WidePageProps } from "../../../helpers";
import { NotifyAboutSuccessfulSendingContainer } from "./NotifyAboutSuccessfulSendingContainer";

export function LargeNotifyAboutSuccessfulSendingBinding(
  screen: WidePageProps<"NotifyAboutSuccessfulSending">,
) {
  return (
    <NotifyAboutSuccessfulSendingContainer params={screen.route.params} {...getWideResultWays(screen)} />
  );
}
