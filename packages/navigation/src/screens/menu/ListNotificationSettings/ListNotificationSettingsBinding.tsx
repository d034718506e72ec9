import { useRoot } from "core";
import { useNavigationGetIsTransitioning } from "ui";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { ListNotificationSettingsContainer } from "./ListNotificationSettingsContainer";

/** Lets the user choose which notifications they receive, and how. Works in both layouts. */
export function ListNotificationSettingsBinding({
  navigation,
}: Pick<ScreenProps<"ListNotificationSettings">, "navigation">) {
  const { layoutHelperState } = useRoot();
  const getIsTransitioning = useNavigationGetIsTransitioning(navigation);
  const appNavigation = useAppNavigation();
  return (
    <ListNotificationSettingsContainer
      // In wide windows, pages don't slide in, so there is no transition to wait for.
      getIsTransitioning={() => !layoutHelperState.isLarge && getIsTransitioning()}
      goToLinkTelegram={() => appNavigation.open("PromptLinkToTelegram")}
    />
  );
}
