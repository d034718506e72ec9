import { useNavigationGetIsTransitioning } from "ui";
import { type PhoneScreenProps, useOpen } from "../../../way";
import { ListNotificationSettingsContainer } from "./ListNotificationSettingsContainer";

export function ListNotificationSettingsBinding({
  navigation,
}: PhoneScreenProps<"ListNotificationSettings">) {
  return (
    <ListNotificationSettingsContainer
      getIsTransitioning={useNavigationGetIsTransitioning(navigation)}
      goToLinkTelegram={useOpen()("PromptLinkToTelegram")}
    />
  );
}
