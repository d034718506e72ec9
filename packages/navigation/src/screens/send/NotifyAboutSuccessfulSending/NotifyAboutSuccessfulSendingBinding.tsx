import { getPhoneResultWays, type PhoneScreenProps } from "../../../helpers";
import { NotifyAboutSuccessfulSendingContainer } from "./NotifyAboutSuccessfulSendingContainer";

export function NotifyAboutSuccessfulSendingBinding(
  screen: PhoneScreenProps<"NotifyAboutSuccessfulSending">,
) {
  return (
    <NotifyAboutSuccessfulSendingContainer params={screen.route.params} {...getPhoneResultWays(screen)} />
  );
}
