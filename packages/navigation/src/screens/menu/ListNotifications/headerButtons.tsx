/*
 * Provides a close button that runs the caller's handler, and a gear button that opens the
 * notification settings through the app navigation. The gear is rendered unconditionally, and the
 * navigation starts only when it is pressed.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { BackButton } from "ui";
import { CrossSvg, GearSvg } from "ui/icons";
import { useAppNavigation } from "../../../appNavigation";

export const CloseButton = observer(function CloseButton({ onPress }: { onPress: () => void }) {
  const strings = useStrings();
  return (
    <BackButton Icon={CrossSvg} accessibilityLabel={strings["preCloseWindow.button"]} onPress={onPress} />
  );
});

export const NotificationSettingsButton = observer(function NotificationSettingsButton() {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  return (
    <BackButton
      Icon={GearSvg}
      accessibilityLabel={strings["userSettings.notifications.settings.title"]}
      onPress={() => appNavigation.open("ListNotificationSettings")}
    />
  );
});
