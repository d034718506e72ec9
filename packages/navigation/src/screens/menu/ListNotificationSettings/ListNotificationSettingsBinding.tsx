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
  const way = useAppNavigation();
  return (
    <ListNotificationSettingsContainer
      // The pages of wide windows don't slide in.
      getIsTransitioning={() => !layoutHelperState.isLarge && getIsTransitioning()}
      goToLinkTelegram={() => way.open("PromptLinkToTelegram")}
    />
  );
}
