import { getPhoneResultWays, type PhoneScreenProps } from "../../../helpers";
import { NotifyAboutSuccessfulExchangeContainer } from "./NotifyAboutSuccessfulExchangeContainer";

export function NotifyAboutSuccessfulExchangeBinding(
  screen: PhoneScreenProps<"NotifyAboutSuccessfulExchange">,
) {
  return (
    <NotifyAboutSuccessfulExchangeContainer params={screen.route.params} {...getPhoneResultWays(screen)} />
  );
}
