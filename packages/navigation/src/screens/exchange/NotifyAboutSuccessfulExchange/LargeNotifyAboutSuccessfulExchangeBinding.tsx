/*
 * Shows the exchange result as a page of the wide layout, using the same container as
 * `NotifyAboutSuccessfulExchangeBinding`.
 */
import { getWideResultWays, type WidePageProps } from "../../../helpers";
import { NotifyAboutSuccessfulExchangeContainer } from "./NotifyAboutSuccessfulExchangeContainer";

export function LargeNotifyAboutSuccessfulExchangeBinding(
  screen: WidePageProps<"NotifyAboutSuccessfulExchange">,
) {
  return (
    <NotifyAboutSuccessfulExchangeContainer params={screen.route.params} {...getWideResultWays(screen)} />
  );
}
