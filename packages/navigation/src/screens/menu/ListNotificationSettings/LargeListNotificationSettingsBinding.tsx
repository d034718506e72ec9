/*
 * Shows the notification settings in wide windows, with a transition check that is constantly
 * false and a link prompt opened through `useOpen`.
 */
import { useOpen } from "../../../way";
import { ListNotificationSettingsContainer } from "./ListNotificationSettingsContainer";

/** The pages of wide windows don't slide in. */
const getIsTransitioning = () => false;

export function LargeListNotificationSettingsBinding() {
  return (
    <ListNotificationSettingsContainer
      getIsTransitioning={getIsTransitioning}
      goToLinkTelegram={useOpen()("PromptLinkToTelegram")}
    />
  );
}
