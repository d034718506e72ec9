/*
 * Provides two buttons: one closes with the handler it is given, the other opens the notification
 * settings.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { BackButton } from "ui";
import { CrossSvg, GearSvg } from "ui/icons";
import { useOpen } from "../../../way";

export const CloseButton = observer(function CloseButton({ onPress }: { onPress: () => void }) {
  const strings = useStrings();
  return (
    <BackButton Icon={CrossSvg} accessibilityLabel={strings["preCloseWindow.button"]} onPress={onPress} />
  );
});

export const SettingsButton = observer(function SettingsButton() {
  const strings = useStrings();
  // Without a handler for this screen there is nothing to open, so the button isn't rendered.
  const onPress = useOpen()("ListNotificationSettings");
  return onPress ? (
    <BackButton Icon={GearSvg} accessibilityLabel={strings["userSettings.notifications"]} onPress={onPress} />
  ) : null;
});
